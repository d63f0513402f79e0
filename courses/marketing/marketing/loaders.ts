import type { CourseFamily } from '../../../app/content/course-family';

export const marketing: CourseFamily = {
  courses: {
    marketing: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    marketing: () => import('./explain'),
  },
  glossary: {
    marketing: () => import('./glossary'),
  },
};
