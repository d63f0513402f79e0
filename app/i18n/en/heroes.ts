import type { heroes as ru } from '../ru/heroes';

export const heroes: typeof ru = {
  allOpen: 'All heroes are with you',
  title: 'Heroes',
  select: 'Choose',
  selected: 'Chosen',
  unlockAt: 'From level {n}',
  buy: 'Buy for {n}',
  outfits: 'Outfits',
  wear: 'Put on',
  takeOff: 'Take off',
  moods: 'Mood',
};
