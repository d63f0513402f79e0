import type { pay as ru } from '../ru/pay';

export const pay: typeof ru = {
  owned: 'Already purchased',
  notForSale: 'This item is not on sale right now',
  changed: 'This pack has just changed. Have a look at the new price and press again.',
  disabled: 'Payments are temporarily unavailable — contact support',
  paidCoins: 'Coins added: +{n}',
  needAccount:
    'Purchases need an online account. Sign in or sign up — progress from this device will carry over.',
  signIn: 'Sign in',
  secure: 'Secure payment via Click and Payme',
  thanks: 'Payment received',
  thanksText: 'Your purchase is ready. Thanks for supporting Orvix Learning!',
  cancelled: 'Payment cancelled',
  cancelledText: 'You were not charged. Try again whenever you like.',
  checking: 'Checking your payment',
  checkingText: 'The payment provider is confirming — this usually takes up to a minute.',
  noNeedToWait:
    'No need to wait here: once the payment is confirmed, the coins come by themselves.',
  elsewhere: 'Go back to your purchase',
  elsewhereText:
    'The result of your payment is where you started: in the app or in another browser. You can close this tab.',
};
