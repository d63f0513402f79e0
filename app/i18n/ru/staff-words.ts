// Counted words that only staff read; the others are in plural.ts.
export const plural = {
  mistake: 'ошибка|ошибки|ошибок',
  learner: 'учится|учатся|учатся',
};
