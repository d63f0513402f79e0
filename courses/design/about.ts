/*
 * Describes the interface design course as one catalogue row: its identity, its look, its audience
 * and its texts in three languages.
 */
import type { CatalogRow } from '../../app/content/catalog-row';

/**
 * The id is the same string as the id of the course object in courses/design/en.ts, so change both
 * together. Each code in locales has a matching ru, uz or en text in the title, the description
 * and every skill; a further language would need all of these filled in.
 */
export const design: CatalogRow = {
  id: 'design',
  category: 'design',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#FF6FA8',
  icon: 'pen-tool',
  hero: 'pixel',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'UX', uz: 'UX', en: 'UX' },
    { ru: 'Типографика', uz: 'Tipografika', en: 'Typography' },
    { ru: 'Дизайн-системы', uz: 'Dizayn tizimlari', en: 'Design systems' },
  ],
  title: { ru: 'Дизайн интерфейсов', uz: 'Interfeys dizayni', en: 'Interface design' },
  description: {
    ru: 'Как делать экраны понятными: визуальная иерархия, сетки, типографика, доступность и проверка на пользователях.',
    uz: 'Tushunarli ekranlar yaratish: vizual ierarxiya, to‘rlar, tipografika, hamma uchun qulaylik va foydalanuvchilar bilan sinov.',
    en: 'Make screens that people understand: visual hierarchy, grids, typography, accessibility and user testing.',
  },
};
