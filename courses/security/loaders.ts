import type { CourseFamily } from '../../app/content/course-family';

export const security: CourseFamily = {
  courses: {
    security: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    security: () => import('./explain'),
  },
  glossary: {
    security: () => import('./glossary'),
  },
};
