import type { app as ru } from '../ru/app';

export const app: typeof ru = {
  name: 'Orvix Learning',
  version: 'Versiya {v}',
  by: 'Kestrun',
};
