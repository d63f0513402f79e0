import type { firstView as ru } from '../ru/first-view';

export const firstView: typeof ru = {
  common: {
    retry: 'Try again',
  },
  plural: {
    course: 'course|courses',
    lesson: 'lesson|lessons',
  },
  errors: {
    generic: 'Something went wrong. Please try again.',
  },
  settings: {
    language: 'Language',
    toLight: 'Switch to light theme',
    toDark: 'Switch to dark theme',
  },
  install: {
    short: 'Install',
  },
};
