/*
 * Maps the design course to functions that import its texts, explanations and glossary on demand,
 * so each module loads only when its function is called.
 */
import type { CourseFamily } from '../../app/content/course-family';

/**
 * The key design is repeated in all three maps and equals the id inside the course object, so
 * renaming the course means changing them together.
 */
export const design: CourseFamily = {
  courses: {
    design: {
      ru: () => import('./ru'),
      // Calling this gives a promise of the module, with the course object under its default
      // export; a failed load rejects that promise.
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    design: () => import('./explain'),
  },
  glossary: {
    design: () => import('./glossary'),
  },
};
