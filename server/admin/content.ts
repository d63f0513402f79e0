import { Type } from 'typebox';
import type { CourseStatRow } from '../../app/core/engine/admin-panel';
import { addDays } from '../../app/core/engine/days';
import { platformDay } from '../data/clock';
import { withTitles } from '../data/course-titles';
import type { Server } from '../data/server';
import { mostMissed } from '../progress/missed-exercises';
import type { Call } from '../route';

export const contentQuery = Type.Object({
  course: Type.Optional(Type.String({ maxLength: 40 })),
});

export function showContent(
  server: Server,
  { query }: Call<'admin', { query: typeof contentQuery }>,
) {
  return query.course
    ? { hardest: mostMissed(server, query.course) }
    : { items: courseRows(server) };
}

/** Every course that somebody has learnt lately, or ever taken the exam of. */
function courseRows(server: Server): CourseStatRow[] {
  const rows = server.db.all<CourseStatRow>(
    `SELECT course AS id, sum(learners) AS learners30, sum(lessons) AS lessons30,
       sum(certificates) AS certificates, max(score) AS avgScore
     FROM (
       SELECT course, count(*) AS learners, 0 AS lessons, 0 AS certificates, NULL AS score
       FROM courseLearners WHERE lastDay >= $since GROUP BY course
       UNION ALL
       SELECT course, 0, sum(lessons), 0, NULL FROM studyDays WHERE day >= $since GROUP BY course
       UNION ALL
       SELECT course, 0, 0, count(*), NULL FROM certificates WHERE NOT revoked GROUP BY course
       UNION ALL
       SELECT course, 0, 0, 0, CAST(round(avg(correct * 100.0 / total)) AS INTEGER)
       FROM exams WHERE gradedAt IS NOT NULL GROUP BY course
     )
     GROUP BY course ORDER BY learners30 DESC, lessons30 DESC, course`,
    { since: addDays(platformDay(server.now()), -29) },
  );
  return withTitles(server, rows);
}
