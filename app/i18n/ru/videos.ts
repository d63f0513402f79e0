export const videos = {
  open: 'open',
  empty: 'empty',
  by: 'by',
};
