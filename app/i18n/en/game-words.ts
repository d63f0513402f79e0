import type { gameWords as ru } from '../ru/game-words';

export const gameWords: typeof ru = {
  cert: {
    open: 'Open certificate',
  },
  league: {
    title: 'League',
    week: 'XP this week',
  },
  quests: {
    title: 'Quests',
    chestReward: '+{n} coins',
  },
  shop: {
    balance: 'Your coins',
    bought: 'Done!',
    have: 'You have: {n}',
  },
};
