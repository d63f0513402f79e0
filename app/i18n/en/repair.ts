import type { repair as ru } from '../ru/repair';

export const repair: typeof ru = {
  title: 'Bring your streak back?',
  text: 'You had {lost} in a row, then a break of {gap}. Repair your streak and the flame lights up again.',
  buy: 'Repair for {n} coins',
  need: 'Coins still needed: {n}',
  getCoins: 'Go to the shop',
  later: 'Not now',
  done: 'Your streak is back: {n} days in a row!',
};
