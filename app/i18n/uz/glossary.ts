import type { glossary as ru } from '../ru/glossary';

export const glossary: typeof ru = {
  search: 'Atama qidirish',
  empty: 'Atama topilmadi',
};
