import type { CourseFamily } from '../../app/content/course-family';

export const ai: CourseFamily = {
  courses: {
    ai: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    ai: () => import('./explain'),
  },
  glossary: {
    ai: () => import('./glossary'),
  },
};
