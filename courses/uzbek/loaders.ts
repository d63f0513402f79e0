import type { CourseFamily } from '../../app/content/course-family';

export const uzbek: CourseFamily = {
  courses: {
    uzbek: {
      ru: () => import('./ru'),
      en: () => import('./en'),
    },
  },
  explain: {
    uzbek: () => import('./explain'),
  },
};
