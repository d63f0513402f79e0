import type { CourseFamily } from '../../app/content/course-family';

export const russian: CourseFamily = {
  courses: {
    russian: {
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    russian: () => import('./explain'),
  },
};
