export const grp = {
  kids: 'Дети',
  kidsAge: '6–11 лет',
  teens: 'Подростки',
  teensAge: '12–17 лет',
  adults: 'Взрослые',
  adultsAge: 'от 18 лет',
  forKids: 'Для детей',
  chosen: 'Группа: {group}',
  locked: 'Группа зависит от даты рождения',
  level_easy: 'Простые объяснения',
  level_standard: 'Понятные объяснения',
  level_deep: 'Подробные объяснения',
};
