import type { CourseFamily } from '../../../app/content/course-family';

export const ads: CourseFamily = {
  courses: {
    ads: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    ads: () => import('./explain'),
  },
  glossary: {
    ads: () => import('./glossary'),
  },
};
