import type { native as ru } from '../ru/native';

export const native: typeof ru = {
  reminderOn: 'reminderOn',
  reminderDenied: 'reminderDenied',
  noTts: 'noTts',
};
