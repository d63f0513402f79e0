import type { plural as ru } from '../ru/plural';

export const plural: typeof ru = {
  course: 'course|courses',
  day: 'day|days',
  lesson: 'lesson|lessons',
  coin: 'coin|coins',
  question: 'question|questions',
  student: 'student|students',
  friend: 'friend|friends',
  minute: 'minute|minutes',
  task: 'task|tasks',
  heart: 'heart|hearts',
};
