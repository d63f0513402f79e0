import { catalogEntry } from '../../app/core/catalog/catalog';
import type { Server } from './server';

/** Authors' courses bring along the title that their learners see: the page knows only the catalogue. */
export function withTitles<Row extends { id: string }>(
  { db }: Pick<Server, 'db'>,
  courses: readonly Row[],
): (Row & { title?: string })[] {
  const sql = `SELECT meta ->> 'title' AS title FROM studioVersions
    WHERE courseId = ? AND kind = 'live'`;
  return courses.map((row) => ({
    ...row,
    ...(!catalogEntry(row.id) && db.get<{ title: string }>(sql, row.id)),
  }));
}
