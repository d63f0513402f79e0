import { isStudioCourseId } from '../../core/engine/studio/course-id';
import { navigate, returnFrom } from '../../ui/router';

/** The way through the course; an author's course has a page of its own. */
export function lessonHome(courseId: string): string {
  return isStudioCourseId(courseId) ? `/x/${courseId}` : '/learn';
}

/** Lessons of authors' courses are opened from their page and from the editor, and lead back there. */
export function leaveTo(path: string) {
  if (path.startsWith('/x/')) returnFrom(path);
  else navigate(path, { replace: true });
}
