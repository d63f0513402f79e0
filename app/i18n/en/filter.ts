import type { filter as ru } from '../ru/filter';

export const filter: typeof ru = {
  search: 'Search',
  section: 'Subject',
  language: 'Language',
  level: 'Level',
  reset: 'Clear',
  nothing: 'Nothing found',
  nothingText: 'Try another word or clear the filters.',
  found: 'Courses found: {n}',
  continueAt: 'Continue with {level}',
  startAt: 'Start with {level}',
  allDone: 'All levels done!',
};
