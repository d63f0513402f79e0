export const filter = {
  search: 'Найти курс',
  section: 'Направление',
  language: 'Язык',
  level: 'Уровень',
  reset: 'Сбросить',
  nothing: 'Ничего не нашлось',
  nothingText: 'Попробуй другое слово или убери фильтры.',
  found: 'Найдено курсов: {n}',
  continueAt: 'Продолжить с {level}',
  startAt: 'Начать с {level}',
  allDone: 'Все уровни пройдены!',
};
