import type { CourseFamily } from '../../../app/content/course-family';

export const satMath: CourseFamily = {
  courses: {
    'sat-math': {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    'sat-math': () => import('./explain'),
  },
};
