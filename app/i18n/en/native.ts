import type { native as ru } from '../ru/native';

export const native: typeof ru = {
  reminderOn: 'Reminder is on',
  reminderDenied: 'Allow notifications from Orvix Learning in your phone settings',
  noTts: 'Your phone has no voice to read this text',
};
