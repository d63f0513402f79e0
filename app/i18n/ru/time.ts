export const time = {
  justNow: 'только что',
  minutesAgo: '{n} мин назад',
  hoursAgo: '{n} ч назад',
  daysAgo: '{n} дн. назад',
  dShort: '{n} д',
  hShort: '{n} ч',
  mShort: '{n} мин',
};
