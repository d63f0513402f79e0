import { Fragment } from 'react';
import { keepNumbersWhole } from '../theory/text-marks';

/** Where a word may go on in the next line: `ZeroDivision-Error`, `math.-sqrt`. */
const parts = (text: string) =>
  keepNumbersWhole(text).match(/.+?(?:[a-z]{2}(?=[A-Z])|[a-z][_./]+(?=[a-z])|$)/gs) ?? [];

export function BreakableText({ text }: { text: string }) {
  return parts(text).map((part, i) => (
    <Fragment key={i}>
      {i > 0 && <wbr />}
      {part}
    </Fragment>
  ));
}

/** In characters: code that stays in one line of a tile. */
export const shortCode = 14;

/** In characters. Columns take smaller type when such a part would be cut in pieces. */
export function longestPart(texts: string[], mono = false): number {
  const words = texts.flatMap((text) =>
    mono && text.length <= shortCode ? text : parts(text).flatMap((part) => part.split(/[ \n]+/)),
  );
  return Math.max(1, ...words.map((word) => word.length));
}
