import type { CatalogEntry } from '../../../content/catalog-row';
import type { AgeGroup } from '../../../content/dsl';
import { catalogEntry, courseCatalog } from '../../catalog/catalog';
import { courseOutlines } from '../../catalog/outlines';
import type { Profile, UiLocale } from '../account/profile';
import { isTeacherOrOwner, roleMayOpenCourse, teacherCourseIds } from './access';
import { fitsAudience, supportsLocale } from './course-tools';

/** Only a course with both a catalogue row and an outline can be learnt. */
export function isPlayable(entry: CatalogEntry | undefined): entry is CatalogEntry {
  return entry !== undefined && entry.status !== 'soon' && Object.hasOwn(courseOutlines, entry.id);
}

/** The courses to choose from, in catalogue order. Without an age group every one suits. */
export function offeredCourses(locale: UiLocale, ageGroup?: AgeGroup | null): CatalogEntry[] {
  return courseCatalog.filter(
    (entry) => isPlayable(entry) && supportsLocale(entry, locale) && fitsAudience(entry, ageGroup),
  );
}

/** The person's current course, or a default if the profile names none that can be opened. */
export function currentCourseId(
  profile: Pick<Profile, 'role' | 'course' | 'ageGroup'> | null | undefined,
  locale: UiLocale,
): string {
  const { role, course, ageGroup } = profile ?? {};
  if (course && roleMayOpenCourse(role, course) && isPlayable(catalogEntry(course))) return course;
  if (isTeacherOrOwner(role)) return teacherCourseIds[0];
  const fallback =
    offeredCourses(locale, ageGroup)[0] ?? courseCatalog.find(isPlayable) ?? courseCatalog[0]!;
  return fallback.id;
}
