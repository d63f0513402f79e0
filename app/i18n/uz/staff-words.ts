import type { plural as ru } from '../ru/staff-words';

// Counted words that only staff read; the others are in plural.ts.
export const plural: typeof ru = {
  mistake: 'xato',
  learner: 'nafar o‘qiyapti',
};
