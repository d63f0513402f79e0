import type { Server } from '../data/server';

/** Whether somebody may write courses: for a query that joins its row of `users`. */
const mayAuthor = `(users.role != 'student'
  OR EXISTS (SELECT 1 FROM authors WHERE userId = users.id AND status = 'approved'))`;

/** Public courses that anybody may begin. */
export function countOffers({ db }: Server): number {
  const sql = `
    SELECT count(*) AS n FROM studioCourses
    JOIN studioVersions ON courseId = studioCourses.id AND kind = 'live'
    JOIN users ON users.id = authorId
    WHERE hiddenBy IS NULL AND approvedPublic AND meta ->> 'visibility' = 'public'
      AND ${mayAuthor}`;
  return db.get<{ n: number }>(sql)!.n;
}
