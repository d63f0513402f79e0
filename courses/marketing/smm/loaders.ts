import type { CourseFamily } from '../../../app/content/course-family';

export const smm: CourseFamily = {
  courses: {
    smm: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    smm: () => import('./explain'),
  },
  glossary: {
    smm: () => import('./glossary'),
  },
};
