import type { parent as ru } from '../ru/parent';

export const parent: typeof ru = {
  title: 'Link for parents',
  text: 'It shows your parents how you’re doing. They can’t change anything.',
  create: 'Create link',
  renew: 'Replace link',
  revoke: 'Turn off link',
};
