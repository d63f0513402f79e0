export const videos = {
  open: 'Смотреть',
  empty: 'Здесь пока нет видео',
  by: 'Автор: {by}',
};
