import type { CourseFamily } from '../../../app/core/catalog/loaders';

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
};
