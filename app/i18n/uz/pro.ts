import type { pro as ru } from '../ru/pro';

export const pro: typeof ru = {
  paying: 'To‘lov sahifasi ochilmoqda…',
  payClick: 'Click orqali to‘lash',
  payPayme: 'Payme orqali to‘lash',
};
