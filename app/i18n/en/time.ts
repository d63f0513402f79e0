import type { time as ru } from '../ru/time';

export const time: typeof ru = {
  justNow: 'justNow',
  minutesAgo: 'minutesAgo',
  hoursAgo: 'hoursAgo',
  daysAgo: 'daysAgo',
  dShort: 'dShort',
  hShort: 'hShort',
  mShort: 'mShort',
};
