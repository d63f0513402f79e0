import { catalogEntry } from '../../app/core/catalog/catalog';
import type { Server } from './server';

/** Adds the published title to authors' courses, as the page knows only the catalogue's titles. */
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
