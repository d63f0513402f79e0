// Single texts of the game that every learner meets.
export const gameWords = {
  cert: {
    open: 'Открыть сертификат',
  },
  league: {
    week: 'XP за неделю',
  },
  quests: {
    chestReward: '+{n} монет',
  },
  shop: {
    balance: 'Твои монеты',
    bought: 'Готово!',
    have: 'Есть: {n}',
  },
};
