import type { CatalogRow } from '../../app/content/catalog-row';

export const excel: CatalogRow = {
  id: 'excel',
  category: 'data',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#1FA463',
  icon: 'table',
  hero: 'pixel',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Формулы', uz: 'Formulalar', en: 'Formulas' },
    { ru: 'Функции', uz: 'Funksiyalar', en: 'Functions' },
    { ru: 'Сводные таблицы', uz: 'Yig‘ma jadvallar', en: 'Pivot tables' },
  ],
  title: {
    ru: 'Таблицы: Excel и Google Sheets',
    uz: 'Jadvallar: Excel va Google Sheets',
    en: 'Spreadsheets: Excel and Google Sheets',
  },
  description: {
    ru: 'Формулы, функции, фильтры и сводные таблицы для бюджета, отчётов и повседневных расчётов.',
    uz: 'Budjet, hisobot va kundalik hisob-kitoblar uchun formulalar, funksiyalar, filtrlar va yig‘ma jadvallar.',
    en: 'Formulas, functions, filters and pivot tables for budgets, reports and everyday sums.',
  },
};
