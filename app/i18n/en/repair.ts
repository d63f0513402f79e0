import type { repair as ru } from '../ru/repair';

export const repair: typeof ru = {
  title: 'Bring your streak back?',
  text: 'Your streak: {lost}. Missed: {gap}. Repair it and the flame lights up again.',
  buy: 'Repair for {n}',
  need: 'You’re short of coins: {n}',
  getCoins: 'Go to the shop',
  later: 'Not now',
  done: 'Your streak is back! Days in a row: {n}',
};
