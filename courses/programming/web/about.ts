/*
 * Describes one course for a catalogue: a single constant typed as CatalogRow, which keeps the id,
 * audience and appearance beside the texts in Russian, Uzbek and English.
 */
import type { CatalogRow } from '../../../app/content/catalog-row';

/**
 * Each text below carries the same three keys that locales lists, so a further locale also needs
 * its key in every skill, the title and the description.
 */
export const web: CatalogRow = {
  id: 'web',
  category: 'programming',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#8E6CFF',
  icon: 'code',
  hero: 'bitbek',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'HTML', uz: 'HTML', en: 'HTML' },
    { ru: 'CSS', uz: 'CSS', en: 'CSS' },
    { ru: 'JavaScript', uz: 'JavaScript', en: 'JavaScript' },
  ],
  title: { ru: 'Веб-разработка', uz: 'Veb-dasturlash', en: 'Web development' },
  description: {
    ru: 'Страницы своими руками: структура на HTML, оформление на CSS, интерактив на JavaScript и публикация сайта.',
    uz: 'Veb-sahifani o‘z qo‘ling bilan yasash: tuzilishi HTML’da, ko‘rinishi CSS’da, harakati JavaScriptda, oxirida sayt internetga chiqadi.',
    en: 'Build pages yourself: structure in HTML, styling in CSS, interactivity in JavaScript, and a site that goes online.',
  },
};
