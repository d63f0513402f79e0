import type { LocalizedText } from '../content/dsl';
import { catalogEntry } from './catalog/catalog';

/** The server sends the titles of authors' courses. A deleted one has none, so its id is shown. */
export function courseTitleOf(id: string, title?: string | null): LocalizedText {
  const name = title ?? id;
  return catalogEntry(id)?.title ?? { ru: name, uz: name, en: name };
}
