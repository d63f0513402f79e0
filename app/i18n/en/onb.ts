import type { onb as ru } from '../ru/onb';

export const onb: typeof ru = {
  course: 'course',
  courseHint: 'courseHint',
  sayCourse: 'sayCourse',
  showAll: 'showAll',
};
