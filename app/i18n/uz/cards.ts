import type { cards as ru } from '../ru/cards';

export const cards: typeof ru = {
  know: 'know',
  again: 'again',
  flip: 'flip',
  done: 'done',
  left: 'left',
};
