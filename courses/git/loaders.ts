import type { CourseFamily } from '../../app/content/course-family';

export const git: CourseFamily = {
  courses: {
    git: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    git: () => import('./explain'),
  },
};
