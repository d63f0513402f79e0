/*
 * Maps the web course's languages, explanations and glossary to dynamic imports that run only when
 * called.
 */
import type { CourseFamily } from '../../../app/content/course-family';

export const web: CourseFamily = {
  courses: {
    web: {
      ru: () => import('./ru'),
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    web: () => import('./explain'),
  },
  glossary: {
    web: () => import('./glossary'),
  },
};
