import type { CourseFamily } from '../../app/content/course-family';

export const english: CourseFamily = {
  courses: {
    english: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
    },
  },
  explain: {
    english: () => import('./explain'),
  },
};
