import type { StudioLesson } from '../../core/engine/studio/course-doc';
import type { Change } from '../../core/engine/studio/edits';

/** Props that every part of the lesson editor gets. */
export interface LessonPartProps {
  lesson: StudioLesson;
  /** If a part is moved or removed, `mirrored` does the same in the translations. */
  set: (change: Change<StudioLesson>, mirrored?: Change<StudioLesson>) => void;
}

// Ids of fields that get the focus from elsewhere: a new lesson begins with its title, and each
// issue leads to its field.
export const lessonTitleId = 'lesson-title';
export const unitTitleId = (u: number) => `unit-${u}`;
export const questionId = (exercise: number) => `question-${exercise}`;
