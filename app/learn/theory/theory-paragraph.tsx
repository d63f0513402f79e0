import { useState } from 'react';
import type { GlossaryTerm } from '../../content/dsl';
import { findTerm } from '../../core/catalog/glossary';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Sheet } from '../../ui/sheet';
import { Marked, type MarkedPiece, splitMarks } from './text-marks';
import styles from './theory-paragraph.module.css';

/** `before` and `after` touch the technical word and stay on its line: a bracket, an ending, a comma. */
type TheoryPiece = MarkedPiece & { term?: GlossaryTerm; before?: string; after?: string };

/** Cuts a page's paragraphs at their marks, and at each technical word where it first occurs. */
export function linkTerms(texts: string[], terms: readonly GlossaryTerm[] = []) {
  const used = new Set<string>();
  const link = (text: string): TheoryPiece[] =>
    splitMarks(text).flatMap((piece) => (piece.mark ? piece : linkPiece(piece.text, terms, used)));
  return new Map([...new Set(texts)].map((text) => [text, link(text)]));
}

function linkPiece(text: string, terms: readonly GlossaryTerm[], used: Set<string>): TheoryPiece[] {
  const pieces: TheoryPiece[] = [];
  let rest = text;
  while (rest) {
    const found = findTerm(rest, terms, used);
    if (!found) break;
    const { term, start, end } = found;
    used.add(term.id);
    const [before] = /\S*$/.exec(rest.slice(0, start))!;
    const [after] = /^\S*/.exec(rest.slice(end))!;
    pieces.push(
      { text: rest.slice(0, start - before.length) },
      { text: rest.slice(start, end), term, before, after },
    );
    rest = rest.slice(end + after.length);
  }
  return [...pieces, { text: rest }];
}

/** A paragraph whose technical words open their definition. */
export function TheoryParagraph({ pieces = [] }: { pieces: TheoryPiece[] | undefined }) {
  const { t } = useI18n();
  const [open, setOpen] = useState<GlossaryTerm>();
  const close = () => setOpen(undefined);
  return (
    <p className={styles.paragraph}>
      {pieces.map(({ term, before, after, ...piece }, i) =>
        term ? (
          <span key={i} className={styles.whole}>
            {before}
            <button type="button" className={styles.term} onClick={() => setOpen(term)}>
              {piece.text}
            </button>
            {after}
          </span>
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
