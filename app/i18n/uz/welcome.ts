import type { welcome as ru } from '../ru/welcome';

export const welcome: typeof ru = {
  start: 'start',
  haveAccount: 'haveAccount',
  title: 'title',
  text: 'text',
  stats: 'stats',
  demo: 'demo',
};
