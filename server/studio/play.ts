import { Type } from 'typebox';
import { contentLocales } from '../../app/core/engine/learn/course-tools';
import type { StudioMeta } from '../../app/core/engine/studio/course-card';
import {
  lessonCount,
  nonBlankOr,
  type StudioCourseDoc,
} from '../../app/core/engine/studio/course-doc';
import { applyTranslation } from '../../app/core/engine/studio/translations';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { Refusal } from '../http/refusal';
import { readProgress } from '../progress/stored-progress';
import type { Call } from '../route';
import { withSources } from './films';
import { isOffered } from './offers';
import { authorOf, findCourse, mayChange } from './reach';
import { type CourseRow, type CourseVersion, readVersion, type VersionKind } from './versions';

export const playQuery = Type.Object({
  lang: Type.Enum(contentLocales),
  draft: Type.Optional(Type.Literal(1)),
});

type Play = Call<'user', { params: { id: string }; query: typeof playQuery }>;

/** For everybody who doesn't get it, there is no such course. */
export function playCourse(server: Server, { user, params, query }: Play) {
  const { lang } = query;
  const course = findCourse(server, params.id);
  const version = course && versionFor(server, user, course, query.draft === 1);
  if (!version) throw new Refusal('notFound');
  const { meta, tr } = version;
  // Published are complete translations only; of a draft whoever writes it sees all.
  const translation = lang === meta.locale ? undefined : tr[lang];
  const doc = applyTranslation(version.doc, translation?.doc);
  return {
    doc: withSources(server, course.id, doc),
    meta: {
      ...aboutCourse(server, course, version, doc),
      title: nonBlankOr(translation?.title, meta.title),
      description: nonBlankOr(translation?.description, meta.description),
      lang: translation ? lang : meta.locale,
    },
  };
}

function versionFor(server: Server, user: User, course: CourseRow, wantsDraft: boolean) {
  const first = (...kinds: VersionKind[]) => {
    for (const kind of kinds) {
      const version = readVersion(server, course.id, kind);
      if (version) return version;
    }
    return undefined;
  };
  if (mayChange(server, user, course)) {
    if (wantsDraft) return first('draft');
    const isReviewer = user.role === 'admin' && course.state === 'review';
    return isReviewer ? first('sent') : first('live', 'sent', 'draft');
  }
  const mayLearn =
    !wantsDraft &&
    (isOffered(server, user, course.id) ||
      hasBegun(server, user, course.id) ||
      hasBought(server, user, course.id));
  return mayLearn ? first('live') : undefined;
}

function hasBegun(server: Server, user: User, courseId: string): boolean {
  return Object.hasOwn(readProgress(server, user.id).courses, courseId);
}

/** And hasn't had the money back. */
function hasBought({ db }: Server, user: User, courseId: string): boolean {
  const last = db.get<{ source: string }>(
    `SELECT source FROM authorLedger
     WHERE learnerId = ? AND courseId = ? AND source IN ('sale', 'refund') ORDER BY id DESC`,
    user.id,
    courseId,
  );
  return last?.source === 'sale';
}

function aboutCourse(
  server: Server,
  course: CourseRow,
  { meta, langs }: CourseVersion,
  doc: StudioCourseDoc,
): Omit<StudioMeta, 'title' | 'description' | 'lang'> {
  const { color, icon, audience, hours, locale } = meta;
  const author = authorOf(server, course);
  const school = server.db.get<{ name: string }>(
    'SELECT name FROM schools WHERE id = ?',
    author?.schoolId,
  );
  return {
    color,
    icon,
    audience,
    hours,
    locale,
    authorId: author?.id ?? '',
    authorName: author?.name ?? '',
    ...(school && { schoolName: school.name }),
    lessonCount: lessonCount(doc),
    langs: langs.length > 0 ? langs : [locale],
    units: doc.units.map(({ title, lessons }) => ({ title, lessons: lessons.length })),
  };
}
