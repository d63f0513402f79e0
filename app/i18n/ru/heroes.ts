export const heroes = {
  allOpen: 'Все герои уже с тобой',
  title: 'Герои',
  select: 'Выбрать',
  selected: 'Выбран',
  unlockAt: 'С {n} уровня',
  buy: 'Купить за {n}',
  outfits: 'Образы',
  wear: 'Надеть',
  takeOff: 'Снять',
  moods: 'Настроение',
};
