import type { gameWords as ru } from '../ru/game-words';

export const gameWords: typeof ru = {
  cert: {
    open: 'Sertifikatni ochish',
  },
  league: {
    title: 'Liga',
    week: 'Haftalik XP',
  },
  quests: {
    title: 'Topshiriqlar',
    chestReward: '+{n} tanga',
  },
  shop: {
    balance: 'Tangalaring',
    bought: 'Tayyor!',
    have: 'Bor: {n}',
  },
};
