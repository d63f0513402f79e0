import type { glossary as ru } from '../ru/glossary';

export const glossary: typeof ru = {
  search: 'Find a term',
  empty: 'No terms found',
};
