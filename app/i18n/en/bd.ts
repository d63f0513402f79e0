import type { bd as ru } from '../ru/bd';

export const bd: typeof ru = {
  title: 'title',
  text: 'text',
  label: 'label',
  day: 'day',
  month: 'month',
  year: 'year',
  hint: 'hint',
  guardian: 'guardian',
  save: 'save',
  changed: 'changed',
  saved: 'saved',
};
