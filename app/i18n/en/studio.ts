import type { studio as ru } from '../ru/studio';

export const studio: typeof ru = {
  subtitle: 'Your courses, videos and earnings',
};
