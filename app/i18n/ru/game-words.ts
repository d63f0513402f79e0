// Single texts of the game's sections that the screens of other groups need as well.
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
