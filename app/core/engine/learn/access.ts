import type { Role } from '../account/profile';
import { isStudioCourseId } from '../studio/course-id';

/** What school staff may open of the catalogue; the first one is their default course. */
export const teacherCourseIds = ['security'] as const;

export function isTeacherOrOwner(role: Role | null | undefined): role is 'teacher' | 'owner' {
  return role === 'teacher' || role === 'owner';
}

export function roleMayOpenCourse(role: Role | null | undefined, courseId: string): boolean {
  return (
    !isTeacherOrOwner(role) ||
    teacherCourseIds.some((id) => id === courseId) ||
    isStudioCourseId(courseId)
  );
}
