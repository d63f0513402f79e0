import type { videos as ru } from '../ru/videos';

export const videos: typeof ru = {
  open: 'Ko‘rish',
  empty: 'Bu yerda hozircha video yo‘q',
  by: 'Muallif: {by}',
};
