import type { StudioCourseCard, StudioCourseMeta } from '../../app/core/engine/studio/course-card';
import type { Server } from '../data/server';
import type { CourseRow } from './versions';

interface CardRow extends CourseRow {
  meta: string;
  draftLessons: number | null;
  liveLessons: number | null;
  langs: string | null;
  sales: number;
  authorName: string | null;
  schoolName: string | null;
}

/** `condition` is about `studioCourses`, its author in `users`, and the `live` version. */
export function listCards(
  { db }: Server,
  condition: string,
  ...values: unknown[]
): StudioCourseCard[] {
  const rows = db.all<CardRow>(
    `SELECT studioCourses.*, coalesce(draft.meta, live.meta) AS meta, live.langs,
       draft.lessons AS draftLessons, live.lessons AS liveLessons,
       users.name AS authorName, schools.name AS schoolName,
       (SELECT count(*) FROM authorLedger WHERE courseId = studioCourses.id AND source = 'sale')
         AS sales
     FROM studioCourses
       LEFT JOIN studioVersions AS draft ON draft.courseId = studioCourses.id AND draft.kind = 'draft'
       LEFT JOIN studioVersions AS live ON live.courseId = studioCourses.id AND live.kind = 'live'
       LEFT JOIN users ON users.id = authorId
       LEFT JOIN schools ON schools.id = schoolId
     WHERE ${condition}
     ORDER BY studioCourses.updatedAt DESC, studioCourses.id`,
    ...values,
  );
  return rows.map(cardOf);
}

function cardOf(row: CardRow): StudioCourseCard {
  const { audience, hours, ...about }: StudioCourseMeta = JSON.parse(row.meta);
  const { id, state, reviewNote, submittedAt, updatedAt, sales, authorName, schoolName } = row;
  return {
    id,
    ...about,
    ...(row.langs && { langs: JSON.parse(row.langs) }),
    state,
    live: row.liveLessons !== null,
    approvedPublic: row.approvedPublic === 1,
    hidden: row.hiddenBy !== null,
    reviewNote,
    ...(submittedAt !== null && { submittedAt }),
    updatedAt,
    lessonCount: row.liveLessons ?? 0,
    draftLessons: row.draftLessons ?? 0,
    sales,
    buyers: sales,
    ...(authorName !== null && { authorName }),
    ...(schoolName !== null && { schoolName }),
  };
}
