import type { ContentLocale, Course, GlossaryTerm } from './dsl';
import type { ExplainOverlay } from './explain';

export type CourseLoader = () => Promise<{ default: Course }>;
export type ExplainLoader = () => Promise<{ default: ExplainOverlay }>;

/** A course's `glossary.ts`. Where both lists have an id, the first one's term holds. */
export interface CourseGlossary {
  /** The words that the course is built on. */
  glossaryTerms?: readonly GlossaryTerm[];
  /** Words that it mentions. */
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
