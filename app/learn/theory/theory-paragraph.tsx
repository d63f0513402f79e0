import { useState } from 'react';
import type { GlossaryTerm } from '../../content/dsl';
import { findTerm } from '../../core/catalog/glossary';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Sheet } from '../../ui/sheet';
import { Marked, type MarkedPiece, splitMarks } from './text-marks';
import styles from './theory-paragraph.module.css';

type TheoryPiece = MarkedPiece & { term?: GlossaryTerm };

/**
 * The linked pieces of each paragraph, by the view's `used` set. The first render of a paragraph
 * adds its terms to `used`, so a second render would find no links without this cache.
 */
const linkedPieces = new WeakMap<Set<string>, Map<string, TheoryPiece[]>>();

export function linkTerms(
  text: string,
  terms: readonly GlossaryTerm[],
  used: Set<string>,
): TheoryPiece[] {
  const known = linkedPieces.get(used) ?? new Map<string, TheoryPiece[]>();
  linkedPieces.set(used, known);
  let pieces = known.get(text);
  if (!pieces) {
    pieces = splitMarks(text).flatMap((piece) =>
      piece.mark ? piece : linkPiece(piece.text, terms, used),
    );
    known.set(text, pieces);
  }
  return pieces;
}

function linkPiece(text: string, terms: readonly GlossaryTerm[], used: Set<string>): TheoryPiece[] {
  const pieces: TheoryPiece[] = [];
  let rest = text;
  while (rest) {
    const found = findTerm(rest, terms, used);
    if (!found) break;
    const { term, start, end } = found;
    used.add(term.id);
    pieces.push({ text: rest.slice(0, start) }, { text: rest.slice(start, end), term });
    rest = rest.slice(end);
  }
  return [...pieces, { text: rest }];
}

type TheoryParagraphProps = {
  text: string;
  glossary: readonly GlossaryTerm[];
  /** Ids of the terms that earlier paragraphs have linked; one set for everything shown together. */
  used: Set<string>;
};

/** A paragraph whose technical words open their definition, each where it first occurs. */
export function TheoryParagraph({ text, glossary, used }: TheoryParagraphProps) {
  const { t } = useI18n();
  const [open, setOpen] = useState<GlossaryTerm>();
  const close = () => setOpen(undefined);
  return (
    <p className={styles.paragraph}>
      {linkTerms(text, glossary, used).map(({ term, ...piece }, i) =>
        term ? (
          <button key={i} type="button" className={styles.term} onClick={() => setOpen(term)}>
            {piece.text}
          </button>
        ) : (
          <Marked key={i} {...piece} />
        ),
      )}
      <Sheet open={open !== undefined} onClose={close} label={open?.term} center>
        <div className={styles.card}>
          <div lang="ru">
            <h2>{open?.term}</h2>
            <p>{open?.def}</p>
          </div>
          <Button variant="ghost" block onClick={close}>
            {t('common.close')}
          </Button>
        </div>
      </Sheet>
    </p>
  );
}
