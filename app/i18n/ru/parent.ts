export const parent = {
  title: 'title',
  text: 'text',
  create: 'create',
  renew: 'renew',
  revoke: 'revoke',
};
