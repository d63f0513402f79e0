import type { CourseFamily } from '../../app/content/course-family';

export const chinese: CourseFamily = {
  courses: {
    chinese: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    chinese: () => import('./explain'),
  },
};
