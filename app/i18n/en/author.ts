import type { author as ru } from '../ru/author';

export const author: typeof ru = {
  title: 'Become an author',
  pending: 'Application under review',
  myStudio: 'My studio',
  rowText: 'Create courses for Orvix learners',
  tab: 'Studio',
};
