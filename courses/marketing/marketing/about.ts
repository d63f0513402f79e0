import type { CatalogRow } from '../../../app/content/catalog-row';

export const marketing: CatalogRow = {
  id: 'marketing',
  category: 'marketing',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#F28C28',
  icon: 'megaphone',
  hero: 'lola',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Стратегия', uz: 'Strategiya', en: 'Strategy' },
    { ru: 'Воронка', uz: 'Voronka', en: 'Funnel' },
    { ru: 'Контент', uz: 'Kontent', en: 'Content' },
  ],
  title: { ru: 'Цифровой маркетинг', uz: 'Raqamli marketing', en: 'Digital marketing' },
  description: {
    ru: 'Кто твой клиент, как он приходит к покупке и почему возвращается: сегменты, воронка, контент, цены и метрики.',
    uz: 'Mijozing kim, u xaridga qanday keladi va nega qaytadi: segmentlar, voronka, kontent, narxlar va metrikalar.',
    en: 'Who your customers are, how they come to buy and why they return: segments, funnels, content, pricing and metrics.',
  },
};
