/*
 * Describes the targeted advertising course as a single catalogue entry, with its skills, title
 * and description written out in Russian, Uzbek and English.
 */
import type { CatalogRow } from '../../../app/content/catalog-row';

/**
 * Every translated object carries one key per code in `locales`, so a new locale needs a matching
 * key in the title, the description and all three skills. The `id` string equals the one on the
 * course object in en.ts.
 */
export const target: CatalogRow = {
  id: 'target',
  category: 'marketing',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#E8415C',
  icon: 'crosshair',
  hero: 'lola',
  audience: ['adults'],
  skills: [
    { ru: 'Аудитории', uz: 'Auditoriyalar', en: 'Audiences' },
    { ru: 'Креативы', uz: 'Kreativlar', en: 'Creatives' },
    { ru: 'Тесты', uz: 'Testlar', en: 'Tests' },
  ],
  title: { ru: 'Таргетированная реклама', uz: 'Targetlangan reklama', en: 'Targeted advertising' },
  description: {
    ru: 'Как показывать рекламу тем, кому она нужна: выбор аудитории, креативы, тесты и разбор результатов.',
    uz: 'Reklamani kerakli odamlarga ko‘rsatish: auditoriya tanlash, kreativlar, testlar va natijalar tahlili.',
    en: 'Show ads to the right people: choosing audiences, making creatives, testing and reading the results.',
  },
};
