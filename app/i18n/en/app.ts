import type { app as ru } from '../ru/app';

export const app: typeof ru = {
  name: 'name',
  version: 'version',
  by: 'by',
};
