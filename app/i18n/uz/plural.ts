import type { plural as ru } from '../ru/plural';

export const plural: typeof ru = {
  course: 'kurs|kurs|kurs',
  day: 'kun|kun|kun',
  lesson: 'dars|dars|dars',
  coin: 'tanga|tanga|tanga',
  question: 'savol|savol|savol',
  student: 'o‘quvchi|o‘quvchi|o‘quvchi',
  friend: 'do‘st|do‘st|do‘st',
  minute: 'daqiqa|daqiqa|daqiqa',
  task: 'topshiriq|topshiriq|topshiriq',
  heart: 'yurak',
};
