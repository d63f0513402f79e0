import { courseCatalog } from '../app/core/engine/catalog';
import { courseOutlines } from '../app/core/engine/outlines';

const live = courseCatalog.filter((row) => row.status === 'live' && courseOutlines[row.id]);

/** Constants that the page's first view shows; see app/core/course-facts.ts. */
export const courseFacts = {
  __COURSE_FACTS__: JSON.stringify({
    live: live.map((row) => row.id),
    lessons: live.reduce((sum, row) => sum + (courseOutlines[row.id]?.lessonCount ?? 0), 0),
  }),
};
