export const nav = {
  learn: 'Учёба',
  play: 'Практика',
  practice: 'Тренировка',
  league: 'Лига',
  quests: 'Задания',
  profile: 'Профиль',
  shop: 'Магазин',
  teacher: 'Классы',
  school: 'Школа',
  admin: 'Управление',
  courses: 'Курсы',
  more: 'Ещё',
};
