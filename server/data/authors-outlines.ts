import type { CourseOutline } from '../../app/core/catalog/outlines';
import type { Database } from './database';

// The outlines of authors' courses stand beside them, so that a starting server needn't read whole
// courses, and stay when a course is deleted.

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
