import type { sandbox as ru } from '../ru/sandbox';

export const sandbox: typeof ru = {
  run: 'Ishga tushirish',
  reset: 'Boshiga qaytarish',
  output: 'Natija',
  console: 'Konsol',
  pyLoading: 'Python yuklanmoqda: taxminan 10 MB, faqat birinchi marta…',
  pyOffline: 'Python hali yuklanmagan. Internetga ulanib, kodni yana ishga tushir.',
  running: 'Dastur hali ishlayapti…',
  examples: 'Misollar',
  preview: 'Sahifa ko‘rinishi',
  empty: 'Natija shu yerda chiqadi',
};
