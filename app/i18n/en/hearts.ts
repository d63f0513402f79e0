import type { hearts as ru } from '../ru/hearts';

export const hearts: typeof ru = {
  title: 'title',
  outTitle: 'outTitle',
  outText: 'outText',
  refill: 'refill',
  ad: 'ad',
  adBtn: 'adBtn',
  adLeft: 'adLeft',
  adLimitReached: 'adLimitReached',
  adLimit: 'adLimit',
  practice: 'practice',
  next: 'next',
  full: 'Сердца полные',
  unlimited: 'unlimited',
  lose: 'lose',
};
