export const cards = {
  know: 'Знаю',
  again: 'Повторить',
  flip: 'Перевернуть',
  done: 'Все карточки выучены!',
  left: 'Осталось: {n}',
};
