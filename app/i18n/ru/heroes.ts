export const heroes = {
  allOpen: 'allOpen',
  title: 'Герои',
  select: 'Выбрать',
  selected: 'Выбран',
  unlockAt: 'С {n} уровня',
  buy: 'buy',
  outfits: 'Образы',
  wear: 'Надеть',
  takeOff: 'Снять',
  moods: 'Настроение',
};
