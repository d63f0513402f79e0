import type { glossary as ru } from '../ru/glossary';

export const glossary: typeof ru = {
  search: 'search',
  empty: 'empty',
};
