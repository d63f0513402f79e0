import type { time as ru } from '../ru/time';

export const time: typeof ru = {
  justNow: 'hozirgina',
  minutesAgo: '{n} daqiqa oldin',
  hoursAgo: '{n} soat oldin',
  daysAgo: '{n} kun oldin',
  dShort: '{n} kun',
  hShort: '{n} soat',
  mShort: '{n} daq',
};
