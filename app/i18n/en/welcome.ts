import type { welcome as ru } from '../ru/welcome';

export const welcome: typeof ru = {
  start: 'Get started',
  haveAccount: 'I have an account',
  title: 'Learn a little every day',
  text: 'Five minutes a day: coding, languages, design and much more.',
  stats: '{courses} {cw} · {lessons} {lw}',
  demo: 'Demo: your progress stays on this device only',
};
