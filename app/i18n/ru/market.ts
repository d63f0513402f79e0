export const market = {
  promoTitle: 'promoTitle',
  open: 'open',
  promoText: 'promoText',
};
