import type { CourseFamily } from '../../app/content/course-family';

export const kids: CourseFamily = {
  courses: {
    kids: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  glossary: {
    kids: () => import('./glossary'),
  },
};
