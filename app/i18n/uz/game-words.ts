import type { gameWords as ru } from '../ru/game-words';

export const gameWords: typeof ru = {
  cert: {
    open: 'Sertifikatni ochish',
  },
  league: {
    week: 'Haftalik XP',
  },
  quests: {
    chestReward: '+{n} tanga',
  },
  shop: {
    balance: 'Tangalaring',
    bought: 'Tayyor!',
    have: 'Bor: {n}',
  },
};
