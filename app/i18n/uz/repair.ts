import type { repair as ru } from '../ru/repair';

export const repair: typeof ru = {
  title: 'Seriyani qaytaramizmi?',
  text: '{lost}lik seriyang uzildi: {gap} dars bo‘lmadi. Tikla — olov yana yonadi.',
  buy: '{n} tangaga tiklash',
  need: 'Yana {n} tanga kerak',
  getCoins: 'Do‘konni ochish',
  later: 'Hozir emas',
  done: 'Seriyang qaytdi! Ketma-ket {n} kun',
};
