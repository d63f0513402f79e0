import type { toast as ru } from '../ru/toast';

export const toast: typeof ru = {
  saved: 'Saqlandi',
  offline: 'Internet yo‘q. Natijalaringni keyinroq yuboramiz.',
  online: 'Internet qaytdi',
  synced: 'Hammasi sinxronlandi',
  error: 'Bo‘lmadi',
  update: 'Yangi versiya chiqdi',
  updateBtn: 'Yangilash',
};
