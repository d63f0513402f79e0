import type { pay as ru } from '../ru/pay';

export const pay: typeof ru = {
  notForSale: 'notForSale',
  disabled: 'disabled',
  owned: 'owned',
  paidCoins: 'paidCoins',
  needAccount: 'needAccount',
  signIn: 'signIn',
  secure: 'secure',
  thanks: 'thanks',
  thanksText: 'thanksText',
  cancelled: 'cancelled',
  cancelledText: 'cancelledText',
  checking: 'checking',
  checkingText: 'checkingText',
};
