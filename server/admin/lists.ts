import { Type } from 'typebox';

export const searchText = Type.String({ maxLength: 200 });
export const page = Type.Integer({ minimum: 0, maximum: 1_000_000 });

/** The end of a query with the value `page`, which counts from 0. */
export const pageLimit = 'LIMIT 200 OFFSET 200 * $page';

/** Without the fields that hold nothing. */
export function filledFields<Row extends object>(row: Row): Row {
  const filled = Object.entries(row).filter(([, value]) => value !== null && value !== '');
  return Object.fromEntries(filled) as Row;
}
