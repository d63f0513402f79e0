import type { CatalogRow } from '../../app/content/catalog-row';

export const finance: CatalogRow = {
  id: 'finance',
  category: 'finance',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#17A589',
  icon: 'wallet',
  hero: 'lola',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Бюджет', uz: 'Budjet', en: 'Budget' },
    { ru: 'Проценты', uz: 'Foizlar', en: 'Interest' },
    { ru: 'Безопасность', uz: 'Xavfsizlik', en: 'Safety' },
  ],
  title: { ru: 'Финансовая грамотность', uz: 'Moliyaviy savodxonlik', en: 'Financial literacy' },
  description: {
    ru: 'Деньги под контролем: бюджет, накопления, проценты, кредиты и защита от мошенников.',
    uz: 'Pul nazorat ostida: budjet, jamg‘arma, foizlar, kreditlar va firibgarlardan himoya.',
    en: 'Money under control: budgeting, saving, interest, loans and protection from fraud.',
  },
};
