// Single texts of the game that every learner meets.
export const gameWords = {
  cert: {
    open: 'Открыть сертификат',
  },
  league: {
    title: 'Лига',
    week: 'XP за неделю',
  },
  quests: {
    title: 'Задания',
    chestReward: '+{n} монет',
  },
  shop: {
    balance: 'Твои монеты',
    bought: 'Готово!',
    have: 'Есть: {n}',
  },
};
