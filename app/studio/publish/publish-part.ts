import type { StudioCourseCard, StudioCourseMeta } from '../../core/engine/studio/course-card';
import type { StudioCourseDoc, StudioTranslations } from '../../core/engine/studio/course-doc';
import type { StudioIssue } from '../../core/engine/studio/issues';

/** What the publish panel gets from the editor, and each part of it as much as it needs. */
export interface PublishPart {
  id: string;
  card: StudioCourseCard;
  /** Also once the author has gone on to another tab: the rest of the card may have changed by then. */
  changeCard: (changed: Partial<StudioCourseCard>) => void;
  meta: StudioCourseMeta;
  doc: StudioCourseDoc;
  tr: StudioTranslations;
  issues: readonly StudioIssue[];
  /** Saves at once; false while something is unsaved. */
  flush: () => Promise<boolean>;
  /** Leads to the place of an issue. */
  jump: (issue: StudioIssue) => void;
  onPublished: () => void;
  onDeleted: () => void;
  openLangs: () => void;
}
