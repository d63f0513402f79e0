import type { LocalizedText } from '../content/dsl';
import { catalogEntry } from './catalog/catalog';

/** Where the catalogue has no such course, as with those of authors, its id has to do. */
export function courseTitleOf(id: string): LocalizedText {
  return catalogEntry(id)?.title ?? { ru: id, uz: id, en: id };
}
