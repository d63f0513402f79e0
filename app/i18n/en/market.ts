import type { market as ru } from '../ru/market';

export const market: typeof ru = {
  promoTitle: 'promoTitle',
  open: 'open',
  promoText: 'promoText',
};
