import type { CatalogRow } from '../../../app/content/catalog-row';

export const ads: CatalogRow = {
  id: 'ads',
  category: 'marketing',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#E9A23B',
  icon: 'line-chart',
  hero: 'lola',
  audience: ['adults'],
  skills: [
    { ru: 'Метрики рекламы', uz: 'Reklama metrikalari', en: 'Ad metrics' },
    { ru: 'Поисковая реклама', uz: 'Qidiruv reklamasi', en: 'Search ads' },
    { ru: 'Юнит-экономика', uz: 'Yunit-ekonomika', en: 'Unit economics' },
  ],
  title: { ru: 'Платная реклама', uz: 'Pullik reklama', en: 'Paid advertising' },
  description: {
    ru: 'Реклама, которая окупается: CTR, CPA и ROAS, поисковые кампании, UTM-метки и расчёт бюджета.',
    uz: 'O‘zini oqlaydigan reklama: CTR, CPA va ROAS, qidiruv kampaniyalari, UTM belgilar va budjet hisobi.',
    en: 'Advertising that pays for itself: CTR, CPA and ROAS, search campaigns, UTM tags and budget planning.',
  },
};
