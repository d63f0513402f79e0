import type { repair as ru } from '../ru/repair';

export const repair: typeof ru = {
  title: 'title',
  text: 'text',
  buy: 'buy',
  need: 'need',
  getCoins: 'getCoins',
  later: 'later',
  done: 'done',
};
