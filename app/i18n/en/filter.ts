import type { filter as ru } from '../ru/filter';

export const filter: typeof ru = {
  search: 'search',
  section: 'section',
  language: 'language',
  level: 'level',
  reset: 'reset',
  nothing: 'nothing',
  nothingText: 'nothingText',
  found: 'found',
  continueAt: 'continueAt',
  startAt: 'startAt',
  allDone: 'allDone',
};
