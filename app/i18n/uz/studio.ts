import type { studio as ru } from '../ru/studio';

export const studio: typeof ru = {
  subtitle: 'Kurslaring, videolaring va daromading',
};
