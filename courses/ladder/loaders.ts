import type { CourseFamily, CourseLoader } from '../../app/content/course-family';
import type { ContentLocale, Course } from '../../app/content/dsl';
import { buildLevel, type LadderTrackId, ladderTracks } from '../../app/content/ladder';
import { ladderLevels } from './levels';

function editions(id: string): Partial<Record<ContentLocale, CourseLoader>> {
  const track = id.slice(0, id.indexOf('-')) as LadderTrackId;
  const locales = ladderTracks[track].fmt.split('-') as ContentLocale[];
  return Object.fromEntries(locales.map((locale) => [locale, once(() => buildLevel(id, locale, ladderLevels))]));
}

/** Builds a level when it is first asked for; a failed try isn't kept, so the next one can succeed. */
function once(build: () => Promise<Course>): CourseLoader {
  let built: ReturnType<CourseLoader> | undefined;
  return () => {
    built ??= build().then(
      (course) => ({ default: course }),
      (error) => {
        built = undefined;
        throw error;
      },
    );
    return built;
  };
}

export const ladder: CourseFamily = {
  courses: Object.fromEntries(Object.keys(ladderLevels).map((id) => [id, editions(id)])),
};
