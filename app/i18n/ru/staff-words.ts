// Counted words that only staff read; the others stand in plural.ts.
export const plural = {
  mistake: 'ошибка|ошибки|ошибок',
  learner: 'учится|учатся|учатся',
};
