import type { cards as ru } from '../ru/cards';

export const cards: typeof ru = {
  know: 'Bilaman',
  again: 'Takrorlash',
  flip: 'Orqasini ko‘rish',
  done: 'Hammasini yodlading!',
  left: '{n} ta qoldi',
};
