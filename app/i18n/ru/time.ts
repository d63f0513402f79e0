export const time = {
  justNow: 'justNow',
  minutesAgo: 'minutesAgo',
  hoursAgo: 'hoursAgo',
  daysAgo: 'daysAgo',
  dShort: 'dShort',
  hShort: 'hShort',
  mShort: 'mShort',
};
