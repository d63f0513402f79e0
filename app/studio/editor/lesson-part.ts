import type { StudioLesson } from '../../core/engine/studio/course-doc';
import type { Change } from '../../core/engine/studio/edits';

/** What every part of the lesson editor gets. */
export interface LessonPart {
  lesson: StudioLesson;
  /** What moves or removes a part of the lesson does the same in its translations. */
  set: (change: Change<StudioLesson>, mirrored?: Change<StudioLesson>) => void;
}

/** The field's id: a new lesson begins with its title. */
export const lessonTitleId = 'lesson-title';
