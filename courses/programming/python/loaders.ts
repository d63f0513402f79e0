import type { CourseFamily } from '../../../app/content/course-family';

export const python: CourseFamily = {
  courses: {
    python: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    python: () => import('./explain'),
  },
  glossary: {
    python: () => import('./glossary'),
  },
};
