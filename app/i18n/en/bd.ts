import type { bd as ru } from '../ru/bd';

export const bd: typeof ru = {
  title: 'When were you born?',
  text: 'Lessons adapt to your age.',
  label: 'Birth date',
  day: 'Day',
  month: 'Month',
  year: 'Year',
  hint: 'Check the date: you can’t change it later',
  guardian: 'I’m under 14. My parent or guardian lets me learn here.',
  save: 'Save',
  changed: 'Your group is now {group}',
  saved: 'Birth date saved',
};
