import type { lang as ru } from '../ru/lang';

export const lang: typeof ru = {
  ru: 'ru',
  uz: 'uz',
  en: 'en',
};
