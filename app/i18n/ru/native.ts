export const native = {
  reminderOn: 'reminderOn',
  reminderDenied: 'reminderDenied',
  noTts: 'noTts',
};
