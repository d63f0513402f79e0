import type { blitz as ru } from '../ru/blitz';

export const blitz: typeof ru = {
  time: 'Time',
  score: 'Correct: {n}',
  best: 'Best:\u00a0{n}',
  start: 'Start',
  over: 'Blitz over!',
  intro: 'Answer while the clock is running. Mistakes don’t cost hearts.',
};
