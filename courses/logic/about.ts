/*
 * Describes the logic course as a plain catalog row, with its heading texts, skills and audience,
 * and holds no lesson content itself.
 */
import type { CatalogRow } from '../../app/content/catalog-row';

/**
 * Each visible text carries the three keys listed in locales, so adding a locale means extending
 * the title, the description and all the skills together. The id equals the one in the course
 * object.
 */
export const logic: CatalogRow = {
  id: 'logic',
  category: 'logic',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#F2B01E',
  icon: 'brain',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Закономерности', uz: 'Qonuniyatlar', en: 'Patterns' },
    { ru: 'Рассуждения', uz: 'Mulohaza', en: 'Reasoning' },
    { ru: 'Вероятность', uz: 'Ehtimollik', en: 'Probability' },
  ],
  title: { ru: 'Логика и головоломки', uz: 'Mantiq va boshqotirmalar', en: 'Logic and puzzles' },
  description: {
    ru: 'Тренировка мышления: закономерности, рыцари и лжецы, круги Эйлера и вероятность.',
    uz: 'Tafakkur uchun mashq: qonuniyatlar, rostgo‘ylar va yolg‘onchilar, Eyler doiralari va ehtimollik.',
    en: 'Training for your mind: patterns, truth-tellers and liars, Euler diagrams and probability.',
  },
};
