export const app = {
  name: 'Orvix Learning',
  version: 'Версия {v}',
  by: 'Kestrun',
};
