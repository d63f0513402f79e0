import type { ContentLocale, Course, GlossaryTerm } from './dsl';
import type { ExplainOverlay } from './explain';

export type CourseLoader = () => Promise<{ default: Course }>;
export type ExplainLoader = () => Promise<{ default: ExplainOverlay }>;

/** A course's `glossary.ts`. If both lists contain the same id, the first list's term is used. */
export interface CourseGlossary {
  /** The words that the course is built on. */
  glossaryTerms?: readonly GlossaryTerm[];
  /** Words that the course only mentions. */
  glossaryExtra?: readonly GlossaryTerm[];
}

/** What the `loaders.ts` of a folder adds to the catalogue. */
export interface CourseFamily {
  /** By course id and by the languages that the course is written in. */
  courses: Record<string, Partial<Record<ContentLocale, CourseLoader>>>;
  /** By course id. */
  explain?: Record<string, ExplainLoader>;
  /** By course id. */
  glossary?: Record<string, () => Promise<CourseGlossary>>;
}
