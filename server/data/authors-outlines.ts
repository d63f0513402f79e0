import type { CourseOutline } from '../../app/core/catalog/outlines';
import type { Database } from './database';

// Outlines of authors' courses have a table of their own, so that the server starts without reading
// whole courses, and lessons learnt offline still count after their course was deleted.

export function readOutlines(db: Database): Map<string, CourseOutline> {
  const rows = db.all<{ courseId: string; outline: string }>('SELECT * FROM studioOutlines');
  return new Map(rows.map(({ courseId, outline }) => [courseId, JSON.parse(outline)]));
}

export function keepOutline(db: Database, courseId: string, outline: CourseOutline) {
  db.run(
    `INSERT INTO studioOutlines VALUES (?, ?)
     ON CONFLICT (courseId) DO UPDATE SET outline = excluded.outline`,
    courseId,
    JSON.stringify(outline),
  );
}
