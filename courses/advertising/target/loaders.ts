/*
 * Maps the `target` course to the modules that hold its content, one per language plus the explain
 * and glossary modules. Each value is a function around a dynamic import, so loading this map
 * fetches none of that content until a caller picks an entry and calls it.
 */
import type { CourseFamily } from '../../../app/content/course-family';

export const target: CourseFamily = {
  courses: {
    target: {
      ru: () => import('./ru'),
      // Resolves to the module namespace, so the course object sits under `default`; a failed load
      // rejects the promise, which the caller has to handle.
      uz: () => import('./uz'),
      en: () => import('./en'),
    },
  },
  explain: {
    target: () => import('./explain'),
  },
  glossary: {
    // The term lists are named exports, so they are read as `glossaryTerms` and `glossaryExtra`,
    // not from `default`.
    target: () => import('./glossary'),
  },
};
