import type { StudioLesson } from '../../core/engine/studio/course-doc';
import type { Change } from '../../core/engine/studio/edits';

/** What every part of the lesson editor gets. */
export interface LessonPart {
  lesson: StudioLesson;
  /** What moves or removes a part of the lesson does the same in its translations. */
  set: (change: Change<StudioLesson>, mirrored?: Change<StudioLesson>) => void;
}

// The ids of fields to which something leads: a new lesson begins with its title, and each problem has
// its place.
export const lessonTitleId = 'lesson-title';
export const unitTitleId = (u: number) => `unit-${u}`;
export const questionId = (exercise: number) => `question-${exercise}`;
