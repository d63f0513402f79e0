export const lang = {
  ru: 'ru',
  uz: 'uz',
  en: 'en',
};
