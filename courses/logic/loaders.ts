import type { CourseFamily } from '../../app/content/course-family';

export const logic: CourseFamily = {
  courses: {
    logic: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    logic: () => import('./explain'),
  },
};
