import type { CourseFamily } from '../../../app/content/course-family';

export const satRw: CourseFamily = {
  courses: {
    'sat-rw': {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    'sat-rw': () => import('./explain'),
  },
};
