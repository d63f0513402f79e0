import { isStudioCourseId } from '../../core/engine/studio/course-id';
import { currentRoute, goBack, navigate } from '../../ui/router';

/** The screen that a lesson belongs to: the learn path, or the page of an author's course. */
export function lessonHome(courseId: string): string {
  return isStudioCourseId(courseId) ? `/x/${courseId}` : '/learn';
}

/**
 * Lessons of authors' courses return to where they were opened: the course or its editor. Another
 * course is one that the learner has followed a link to.
 */
export function leaveTo(path: string) {
  const [, , course = ''] = currentRoute().path.split('/');
  if (path === `/x/${course}`) goBack(path);
  else navigate(path, { replace: true });
}
