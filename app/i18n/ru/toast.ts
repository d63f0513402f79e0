export const toast = {
  saved: 'Сохранено',
  offline: 'Нет связи. Прогресс отправим позже.',
  online: 'Снова в сети',
  synced: 'Всё синхронизировано',
  error: 'Не получилось',
  update: 'Вышла новая версия',
  updateBtn: 'Обновить',
};
