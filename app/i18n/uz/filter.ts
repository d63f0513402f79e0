import type { filter as ru } from '../ru/filter';

export const filter: typeof ru = {
  search: 'Qidirish',
  section: 'Yo‘nalish',
  language: 'Til',
  level: 'Daraja',
  reset: 'Tozalash',
  nothing: 'Hech narsa topilmadi',
  nothingText: 'Boshqa so‘z yoz yoki filtrlarni olib tashla.',
  found: '{n} ta kurs topildi',
  continueAt: '{level} darajasidan davom et',
  startAt: '{level} darajasidan boshla',
  allDone: 'Barcha darajalarni o‘tding!',
};
