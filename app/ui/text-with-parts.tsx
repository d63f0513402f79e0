import { Fragment, type ReactNode } from 'react';

type TextWithPartsProps = {
  /** With `{name}` slots that the text lookup left open. */
  text: string;
  parts: Record<string, ReactNode>;
};

export function TextWithParts({ text, parts }: TextWithPartsProps) {
  // `split` with a captured group puts the slots' names at the odd indexes.
  return text
    .split(/\{(\w+)\}/)
    .map((piece, i) => (
      <Fragment key={i}>
        {i % 2 ? (Object.hasOwn(parts, piece) ? parts[piece] : `{${piece}}`) : piece}
      </Fragment>
    ));
}
