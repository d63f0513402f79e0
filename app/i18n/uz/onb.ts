import type { onb as ru } from '../ru/onb';

export const onb: typeof ru = {
  course: 'Nimadan boshlaymiz?',
  courseHint: 'Kursni istagan payting almashtirasan',
  sayCourse: 'Kursni tanla — darrov boshlaymiz!',
  showAll: 'Barcha {n} ta kursni ko‘rish',
};
