import type { StudioCourseCard, StudioCourseMeta } from '../../core/engine/studio/course-card';
import type { StudioCourseDoc, StudioTranslations } from '../../core/engine/studio/course-doc';
import type { StudioIssue } from '../../core/engine/studio/issues';

/** Props that the publish panel gets from the editor. Its parts pick what they need. */
export interface PublishProps {
  id: string;
  card: StudioCourseCard;
  /** Takes only what changed: by the time an answer comes, the rest of the card may be outdated. */
  changeCard: (changed: Partial<StudioCourseCard>) => void;
  meta: StudioCourseMeta;
  doc: StudioCourseDoc;
  tr: StudioTranslations;
  issues: readonly StudioIssue[];
  /** Saves at once; false while something is unsaved. */
  flush: () => Promise<boolean>;
  /** Leads to the field that an issue is about. */
  jump: (issue: StudioIssue) => void;
  onPublished: () => void;
  onDeleted: () => void;
  openLangs: () => void;
}
