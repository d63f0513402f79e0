import type { videos as ru } from '../ru/videos';

export const videos: typeof ru = {
  open: 'open',
  empty: 'empty',
  by: 'by',
};
