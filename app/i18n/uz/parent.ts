import type { parent as ru } from '../ru/parent';

export const parent: typeof ru = {
  title: 'title',
  text: 'text',
  create: 'create',
  renew: 'renew',
  revoke: 'revoke',
};
