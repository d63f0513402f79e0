import type { plural as ru } from '../ru/plural';

export const plural: typeof ru = {
  day: 'day|days',
  coin: 'coin|coins',
  question: 'question|questions',
  student: 'student|students',
  friend: 'friend|friends',
  minute: 'minute|minutes',
  task: 'task|tasks',
  heart: 'heart|hearts',
};
