import type { ContentLocale, Course } from './dsl';
import type { ExplainOverlay } from './explain';

export type CourseLoader = () => Promise<{ default: Course }>;
export type ExplainLoader = () => Promise<{ default: ExplainOverlay }>;

/** What the `loaders.ts` of a folder adds to the catalogue. */
export interface CourseFamily {
  /** By course id and by the languages that the course is written in. */
  courses: Record<string, Partial<Record<ContentLocale, CourseLoader>>>;
  /** By course id. */
  explain?: Record<string, ExplainLoader>;
}
