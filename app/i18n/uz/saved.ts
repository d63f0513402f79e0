export const saved = 'Sozlamalar saqlandi';
