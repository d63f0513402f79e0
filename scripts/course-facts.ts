import { courseCatalog } from '../app/core/catalog/catalog';
import { courseOutlines } from '../app/core/catalog/outlines';

const live = courseCatalog.filter((row) => row.status === 'live' && courseOutlines[row.id]);

export const courseFacts = {
  live: live.map((row) => row.id),
  lessons: live.reduce((sum, row) => sum + (courseOutlines[row.id]?.lessonCount ?? 0), 0),
};
