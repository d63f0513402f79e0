export const app = {
  name: 'name',
  version: 'version',
  by: 'by',
};
