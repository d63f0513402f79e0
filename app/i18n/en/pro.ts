import type { pro as ru } from '../ru/pro';

export const pro: typeof ru = {
  paying: 'Открываем страницу оплаты…',
  payClick: 'Оплатить через Click',
  payPayme: 'Оплатить через Payme',
};
