import type { lang as ru } from '../ru/lang';

export const lang: typeof ru = {
  ru: 'Русский',
  uz: 'O‘zbekcha',
  en: 'English',
};
