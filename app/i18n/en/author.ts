import type { author as ru } from '../ru/author';

export const author: typeof ru = {
  title: 'title',
  pending: 'pending',
  myStudio: 'myStudio',
  rowText: 'rowText',
  tab: 'tab',
};
