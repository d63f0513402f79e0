import type { CatalogRow } from '../../../app/content/catalog-row';

export const python: CatalogRow = {
  id: 'python',
  category: 'programming',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#4C7DFF',
  icon: 'terminal',
  hero: 'bitbek',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Python', uz: 'Python', en: 'Python' },
    { ru: 'Логика', uz: 'Mantiq', en: 'Logic' },
    { ru: 'Автоматизация', uz: 'Avtomatlashtirish', en: 'Automation' },
  ],
  title: { ru: 'Python', uz: 'Python', en: 'Python' },
  description: {
    ru: 'Первый язык программирования с нуля: переменные, условия, циклы, функции и файлы.',
    uz: 'Ilk dasturlash tili noldan: o‘zgaruvchilar, shartlar, sikllar, funksiyalar va fayllar.',
    en: 'Your first programming language, from scratch: variables, conditions, loops, functions and files.',
  },
};
