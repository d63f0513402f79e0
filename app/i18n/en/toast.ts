import type { toast as ru } from '../ru/toast';

export const toast: typeof ru = {
  saved: 'Saved',
  offline: 'You’re offline. We’ll send your progress later.',
  online: 'Back online',
  synced: 'Everything is synced',
  error: 'That didn’t work',
  update: 'A new version is out',
  updateBtn: 'Update',
};
