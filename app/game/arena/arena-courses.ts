import { useMemo } from 'react';
import type { CatalogEntry } from '../../content/catalog-row';
import { catalogEntry } from '../../core/catalog/catalog';
import { roleMayOpenCourse } from '../../core/engine/learn/access';
import { currentCourseId, isPlayable } from '../../core/engine/learn/current-course';
import { useAppStore } from '../../core/store';

const mostCourses = 8;

/** The courses to play in: those that the learner has taken up, the current one first. */
export function useArenaCourses(): CatalogEntry[] {
  const profile = useAppStore((state) => state.profile);
  const courses = useAppStore((state) => state.game.courses);
  const locale = useAppStore((state) => state.locale);
  return useMemo(() => {
    const begun = Object.keys(courses).filter((id) => Object.keys(courses[id]!.done).length > 0);
    const ids = new Set([profile?.course, ...(profile?.courses ?? []), ...begun]);
    const entries = [...ids]
      .map((id) => (id && roleMayOpenCourse(profile?.role, id) ? catalogEntry(id) : undefined))
      .filter(isPlayable);
    return entries.length > 0
      ? entries.slice(0, mostCourses)
      : [catalogEntry(currentCourseId(profile, locale))!];
  }, [profile, courses, locale]);
}
