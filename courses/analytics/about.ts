/*
 * Catalogue data for the analytics course: fixed display settings plus skills, title and
 * description written out once per language, held in one typed constant.
 */
import type { CatalogRow } from '../../app/content/catalog-row';

/**
 * Each translated text has the keys ru, uz and en, the same three codes as locales, so a fourth
 * locale needs a new string in title, description and all three skills. The id equals the one in
 * the English course object.
 */
export const analytics: CatalogRow = {
  id: 'analytics',
  category: 'data',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#3AA8F0',
  icon: 'bar-chart',
  hero: 'humo',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Метрики', uz: 'Metrikalar', en: 'Metrics' },
    { ru: 'SQL', uz: 'SQL', en: 'SQL' },
    { ru: 'Эксперименты', uz: 'Eksperimentlar', en: 'Experiments' },
  ],
  title: {
    ru: 'Анализ данных и SQL',
    uz: 'Ma’lumotlar tahlili va SQL',
    en: 'Data analysis and SQL',
  },
  description: {
    ru: 'От вопроса к выводу: метрики, запросы на SQL, основы статистики и A/B-тесты.',
    uz: 'Savoldan xulosagacha: metrikalar, SQL so‘rovlari, statistika asoslari va A/B testlar.',
    en: 'From a question to a conclusion: metrics, SQL queries, basic statistics and A/B tests.',
  },
};
