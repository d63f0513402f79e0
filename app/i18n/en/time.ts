import type { time as ru } from '../ru/time';

export const time: typeof ru = {
  justNow: 'just now',
  minutesAgo: '{n} min ago',
  hoursAgo: '{n} h ago',
  daysAgo: '{n} d ago',
  dShort: '{n}d',
  hShort: '{n}h',
  mShort: '{n}m',
};
