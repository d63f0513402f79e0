import type { CourseFamily } from '../../app/content/course-family';

export const finance: CourseFamily = {
  courses: {
    finance: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    finance: () => import('./explain'),
  },
};
