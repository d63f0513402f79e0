export const admin = {
  blocked: 'Заблокирован',
  block: 'Заблокировать',
  unblock: 'Разблокировать',
  nameShort: 'Имя',
  course: 'Курс',
  date: 'Дата',
};
