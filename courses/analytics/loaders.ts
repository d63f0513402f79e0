import type { CourseFamily } from '../../app/content/course-family';

export const analytics: CourseFamily = {
  courses: {
    analytics: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    analytics: () => import('./explain'),
  },
  glossary: {
    analytics: () => import('./glossary'),
  },
};
