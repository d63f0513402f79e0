import type { heroes as ru } from '../ru/heroes';

export const heroes: typeof ru = {
  allOpen: 'Barcha qahramonlar sen bilan',
  title: 'Qahramonlar',
  select: 'Tanlash',
  selected: 'Tanlangan',
  unlockAt: '{n}-darajadan',
  buy: '{n} tangaga olish',
  outfits: 'Liboslar',
  wear: 'Kiyish',
  takeOff: 'Yechish',
  moods: 'Kayfiyat',
};
