import type { blitz as ru } from '../ru/blitz';

export const blitz: typeof ru = {
  time: 'time',
  score: 'score',
  best: 'best',
  start: 'start',
  over: 'over',
  intro: 'intro',
};
