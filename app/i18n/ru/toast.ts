export const toast = {
  saved: 'saved',
  offline: 'offline',
  online: 'online',
  synced: 'synced',
  error: 'error',
  update: 'update',
  updateBtn: 'updateBtn',
};
