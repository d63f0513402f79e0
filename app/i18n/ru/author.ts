export const author = {
  title: 'Стать автором',
  pending: 'Заявка на проверке',
  myStudio: 'Моя студия',
  rowText: 'Создавай курсы для учеников Orvix',
  tab: 'Студия',
};
