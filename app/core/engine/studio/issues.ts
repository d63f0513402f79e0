import type { ContentLocale } from '../../../content/dsl';

export type StudioIssueCode =
  | 'title'
  | 'description'
  | 'priceLow'
  | 'priceHigh'
  | 'priceStep'
  | 'priceBig'
  | 'fewLessons'
  | 'unitTitle'
  | 'unitEmpty'
  | 'lessonTitle'
  | 'lessonNoContent'
  | 'lessonFewExercises'
  | 'exPrompt'
  | 'exOptions'
  | 'exDuplicate'
  | 'exAnswer'
  | 'videoMissing'
  | 'trMissing';

/** What keeps a course from being published, and where it is. Places count from 0. */
export interface StudioIssue {
  code: StudioIssueCode;
  unit?: number;
  lesson?: number;
  ex?: number;
  /** Language of the translation that the issue is about. */
  lang?: ContentLocale;
  /** Number of texts that this translation lacks. */
  n?: number;
}
