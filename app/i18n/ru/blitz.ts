export const blitz = {
  time: 'time',
  score: 'score',
  best: 'best',
  start: 'start',
  over: 'over',
  intro: 'intro',
};
