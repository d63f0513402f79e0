import { mayAuthorSql } from '../data/authors';
import type { Server } from '../data/server';
import type { User } from '../data/users';

/** Courses that anybody may begin, and those for the own school. */
const offered = `FROM studioCourses
  JOIN studioVersions AS live ON live.courseId = studioCourses.id AND live.kind = 'live'
  JOIN users ON users.id = authorId
  WHERE hiddenBy IS NULL AND ${mayAuthorSql}
    AND iif(live.meta ->> 'visibility' = 'public', approvedPublic, users.schoolId = $schoolId)`;

export function isOffered({ db }: Server, { schoolId }: User, id: string): boolean {
  const sql = `SELECT 1 ${offered} AND studioCourses.id = $id`;
  return db.get(sql, { schoolId, id }) !== undefined;
}

/** The public ones. */
export function countOffers({ db }: Server): number {
  return db.get<{ n: number }>(`SELECT count(*) AS n ${offered}`, { schoolId: null })!.n;
}
