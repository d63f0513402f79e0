import {
  type CatalogEntry,
  cefrLevels,
  courseCategories,
  type TrackId,
  trackById,
} from '../../content/catalog-row';
import { courseCatalog } from '../../core/catalog/catalog';
import { courseDetails } from '../../core/catalog/details';
import type { Profile, UiLocale } from '../../core/engine/account/profile';
import { isTeacherOrOwner, roleMayOpenCourse } from '../../core/engine/learn/access';
import { fitsAudience, supportsLocale } from '../../core/engine/learn/course-tools';
import { isPlayable } from '../../core/engine/learn/current-course';
import type { CourseProgress } from '../../core/engine/progress/course-progress';
import { searchable } from '../../core/engine/searchable';

/** What this person finds in the catalogue: first the courses in their language. */
export function listedCourses(
  profile: Pick<Profile, 'role' | 'ageGroup'> | null,
  locale: UiLocale,
  showUpcoming: boolean,
): CatalogEntry[] {
  const role = profile?.role;
  const showsSoon = showUpcoming && !isTeacherOrOwner(role);
  const listed = courseCatalog.filter(
    (entry) =>
      (entry.status === 'soon' ? showsSoon : isPlayable(entry)) &&
      roleMayOpenCourse(role, entry.id) &&
      (role === 'admin' || fitsAudience(entry, profile?.ageGroup)),
  );
  const isReadable = (entry: CatalogEntry) => supportsLocale(entry, locale);
  return [...listed.filter(isReadable), ...listed.filter((entry) => !isReadable(entry))];
}

/** The first three hold an id, or `all`. */
export interface CourseFilter {
  section: string;
  language: string;
  level: string;
  text: string;
}

export const noFilter: CourseFilter = { section: 'all', language: 'all', level: 'all', text: '' };

const looksForLevels = ({ language, level, text }: CourseFilter) =>
  language !== 'all' || level !== 'all' || text.trim() !== '';

export const isFiltering = (filter: CourseFilter) =>
  filter.section !== 'all' || looksForLevels(filter);

export function filterCourses(
  courses: readonly CatalogEntry[],
  { section, language, level, text }: CourseFilter,
  locale: UiLocale,
): CatalogEntry[] {
  const words = searchable(text.trim());
  const fits = (wanted: string, value: string | undefined) => wanted === 'all' || wanted === value;
  return courses.filter(({ id, title, category, track, level: own }) => {
    const { description, skills } = courseDetails[id]!;
    const heading = courseCategories.find((row) => row.id === category)!;
    const texts = [title, description, ...skills, heading.title].map(
      (localized) => localized[locale],
    );
    // A language's name finds all its levels, whichever language their titles use for it.
    if (track) texts.push(...Object.values(trackById(track)!.title));
    return (
      fits(section, category) &&
      fits(language, track) &&
      fits(level, own?.cefr) &&
      searchable(texts.join(' ')).includes(words)
    );
  });
}

const byLevel = (a: CatalogEntry, b: CatalogEntry) =>
  cefrLevels.indexOf(a.level!.cefr) - cefrLevels.indexOf(b.level!.cefr);

export interface CourseCards {
  /** The language whose levels share this card; undefined for a single course. */
  track?: TrackId;
  courses: CatalogEntry[];
}

/** The levels of a language share a card, unless somebody looks for certain ones. */
export function courseCards(courses: readonly CatalogEntry[], filter: CourseFilter): CourseCards[] {
  const cards: CourseCards[] = [];
  for (const entry of courses) {
    const track = looksForLevels(filter) ? undefined : entry.track;
    const card = track && cards.find((other) => other.track === track);
    if (card) card.courses.push(entry);
    else cards.push({ track, courses: [entry] });
  }
  for (const { track, courses } of cards) if (track) courses.sort(byLevel);
  return cards;
}

/** All playable levels of the course's language, for any age and role. Empty for a single level. */
export function levelsOf({ track }: CatalogEntry): CatalogEntry[] {
  const levels = courseCatalog.filter((entry) => track && entry.track === track);
  const open = levels.filter(isPlayable).sort(byLevel);
  return open.length > 1 ? open : [];
}

/**
 * Index of the level to go on with: the one that was begun, or the one above those that are done.
 * Many begin above the lowest level. -1 if all are done.
 */
export function levelToGoOn(levels: readonly Pick<CourseProgress, 'done' | 'complete'>[]): number {
  const begun = levels.findIndex(({ done, complete }) => done > 0 && !complete);
  if (begun >= 0) return begun;
  const above = levels.findLastIndex(({ complete }) => complete) + 1;
  return above < levels.length ? above : levels.findIndex(({ complete }) => !complete);
}
