import type { gameWords as ru } from '../ru/game-words';

export const gameWords: typeof ru = {
  cert: {
    open: 'Open certificate',
  },
  league: {
    week: 'XP this week',
  },
  quests: {
    chestReward: '+{n} coins',
  },
  shop: {
    balance: 'Your coins',
    bought: 'Done!',
    have: 'You have: {n}',
  },
};
