import type { toast as ru } from '../ru/toast';

export const toast: typeof ru = {
  saved: 'saved',
  offline: 'offline',
  online: 'online',
  synced: 'synced',
  error: 'error',
  update: 'update',
  updateBtn: 'updateBtn',
};
