import type { CatalogRow } from '../../../app/content/catalog-row';

export const smm: CatalogRow = {
  id: 'smm',
  category: 'marketing',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#FF5C7A',
  icon: 'smartphone',
  hero: 'lola',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Контент', uz: 'Kontent', en: 'Content' },
    { ru: 'Reels', uz: 'Reels', en: 'Reels' },
    { ru: 'Сообщество', uz: 'Hamjamiyat', en: 'Community' },
  ],
  title: {
    ru: 'SMM: продвижение в соцсетях',
    uz: 'SMM: ijtimoiy tarmoqlarda targ‘ibot',
    en: 'Social media marketing',
  },
  description: {
    ru: 'Соцсети как система: контент-план, Reels, Telegram-канал, вовлечённость и аналитика.',
    uz: 'Ijtimoiy tarmoqlarni tizimli yuritish: kontent-reja, Reels, Telegram kanal, faollik va tahlil.',
    en: 'Running social media as a system: content plans, Reels, a Telegram channel, engagement and analytics.',
  },
};
