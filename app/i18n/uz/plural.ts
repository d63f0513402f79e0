import type { plural as ru } from '../ru/plural';

export const plural: typeof ru = {
  day: 'kun|kun|kun',
  coin: 'tanga|tanga|tanga',
  question: 'savol|savol|savol',
  student: 'o‘quvchi|o‘quvchi|o‘quvchi',
  friend: 'do‘st|do‘st|do‘st',
  minute: 'daqiqa|daqiqa|daqiqa',
  task: 'topshiriq|topshiriq|topshiriq',
  heart: 'yurak',
};
