import type { CatalogEntry } from '../../content/catalog-row';
import { courseDurations } from './durations';
import { catalogRows } from './rows';

export const courseCatalog: readonly CatalogEntry[] = catalogRows.map((row) => ({
  ...row,
  hours: 0,
  ...courseDurations[row.id],
}));

const entriesById = new Map(courseCatalog.map((entry) => [entry.id, entry]));

/** Undefined for authors' courses, which aren't in the catalogue. */
export function catalogEntry(courseId: string): CatalogEntry | undefined {
  return entriesById.get(courseId);
}
