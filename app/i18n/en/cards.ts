import type { cards as ru } from '../ru/cards';

export const cards: typeof ru = {
  know: 'I know it',
  again: 'Show again',
  flip: 'Flip',
  done: 'You know every card!',
  left: 'Cards left: {n}',
};
