import type { heroes as ru } from '../ru/heroes';

export const heroes: typeof ru = {
  allOpen: 'allOpen',
  title: 'Герои',
  select: 'Выбрать',
  selected: 'Выбран',
  unlockAt: 'С {n} уровня',
  buy: 'buy',
  outfits: 'Образы',
  wear: 'Надеть',
  takeOff: 'Снять',
  moods: 'Настроение',
};
