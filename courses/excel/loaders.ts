import type { CourseFamily } from '../../app/content/course-family';

export const excel: CourseFamily = {
  courses: {
    excel: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    excel: () => import('./explain'),
  },
};
