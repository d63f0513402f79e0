import type { pro as ru } from '../ru/pro';

export const pro: typeof ru = {
  paying: 'Opening the payment page…',
  payClick: 'Pay with Click',
  payPayme: 'Pay with Payme',
};
