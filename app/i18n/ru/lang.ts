export const lang = {
  ru: 'Русский',
  uz: 'O‘zbekcha',
  en: 'English',
};
