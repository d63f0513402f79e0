import type { LocalizedText } from '../content/dsl';
import { catalogEntry } from './catalog/catalog';

/** The server names authors' courses; where nothing does, as with those deleted since, the id has to do. */
export function courseTitleOf(id: string, title?: string | null): LocalizedText {
  const name = title ?? id;
  return catalogEntry(id)?.title ?? { ru: name, uz: name, en: name };
}
