import type { firstView as ru } from '../ru/first-view';

export const firstView: typeof ru = {
  common: {
    retry: 'Try again',
    close: 'Close',
    back: 'Back',
  },
  errors: {
    generic: 'Something went wrong. Please try again.',
    network: 'Can’t reach the server. Check your connection and try again.',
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
