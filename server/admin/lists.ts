import { Readable } from 'node:stream';
import { Type } from 'typebox';
import { afterOthers } from '../http/after-others';
import { Answer } from '../http/answer';

export const searchText = Type.String({ maxLength: 200 });
export const page = Type.Integer({ minimum: 0, maximum: 1_000_000 });

const perPage = 200;

/** The end of an SQL query for one page of a list. Its value `page` counts from 0. */
export const pageLimit = `LIMIT ${perPage} OFFSET ${perPage} * $page`;

/**
 * Streams all rows that were found, for a file. They are read page by page, so that learners
 * needn't wait for a hundred thousand of them. `read` gets the row ids of a page as a JSON list.
 */
export function allRows<Row>(
  found: readonly { rowid: number }[],
  read: (rowids: string) => Row[],
): Answer<{ items: Row[]; total: number }> {
  async function* pages() {
    yield `{"total":${found.length},"items":[`;
    let comma = '';
    for (let i = 0; i < found.length; i += perPage) {
      const rowids = JSON.stringify(found.slice(i, i + perPage).map(({ rowid }) => rowid));
      const rows = await afterOthers(() => read(rowids));
      // Accounts may have been deleted meanwhile.
      if (rows.length === 0) continue;
      yield comma + JSON.stringify(rows).slice(1, -1);
      comma = ',';
    }
    yield ']}';
  }
  return new Answer(Readable.from(pages()), 'application/json');
}

/** The row without its empty fields. */
export function filledFields<Row extends object>(row: Row): Row {
  const filled = Object.entries(row).filter(([, value]) => value !== null && value !== '');
  return Object.fromEntries(filled) as Row;
}
