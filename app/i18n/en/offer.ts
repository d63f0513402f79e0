import type { offer as ru } from '../ru/offer';

export const offer: typeof ru = {
  check: 'check',
  sent: 'sent',
  sentText: 'sentText',
  city: 'city',
  cityPh: 'cityPh',
  consent: 'consent',
  send: 'send',
};
