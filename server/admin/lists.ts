import { Type } from 'typebox';

export const searchText = Type.String({ maxLength: 200 });
export const page = Type.Integer({ minimum: 0, maximum: 1_000_000 });

/** The end of a query whose last value is the page, from 0 on. */
export const pageLimit = 'LIMIT 200 OFFSET 200 * ?';
