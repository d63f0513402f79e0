import type { onb as ru } from '../ru/onb';

export const onb: typeof ru = {
  course: 'Where shall we start?',
  courseHint: 'You can switch courses at any time',
  sayCourse: 'Pick one and jump right in!',
  showAll: 'Show all {n} courses',
};
