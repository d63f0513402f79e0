import type { videos as ru } from '../ru/videos';

export const videos: typeof ru = {
  open: 'Watch',
  empty: 'No videos here yet',
  by: 'By {by}',
};
