import { Fragment, type ReactNode, useMemo } from 'react';
import styles from './code-block.module.css';
import { type CodePiece, highlightCode } from './highlight-code';

type CodeBlockProps = {
  code: string;
  /** `passage` is a text to read, quoted paragraph by paragraph. */
  lang?: string;
  /** Stands where the code has `___`. */
  blank?: ReactNode;
};

export function CodeBlock({ code, lang = 'text', blank }: CodeBlockProps) {
  const lines = useMemo(() => linesOf(highlightCode(code, lang)), [code, lang]);
  if (lang === 'passage') {
    return (
      <blockquote className={styles.passage}>
        {code.split('\n').map((paragraph, i) => (
          <p key={i}>{paragraph}</p>
        ))}
      </blockquote>
    );
  }
  return (
    // The night panel is dark in both themes, and so are the colours on it.
    <pre className={styles.code} data-theme="dark" data-lang={lang === 'text' ? undefined : lang}>
      <code>
        {lines.map(({ indent, pieces }, i) => (
          <span key={i} className={styles.line} style={{ '--indent': `${indent}ch` }}>
            {pieces.map((piece, n) =>
              typeof piece === 'string' ? (
                <Fragment key={n}>{blank ? fillBlank(piece, blank) : piece}</Fragment>
              ) : (
                <span key={n} className={styles[piece.cls]}>
                  {piece.text}
                </span>
              ),
            )}
          </span>
        ))}
      </code>
    </pre>
  );
}

function fillBlank(text: string, blank: ReactNode) {
  const [before, after] = text.split('___');
  return after === undefined ? text : [before, blank, after];
}

interface CodeLine {
  /** How deep the line begins. What doesn't fit goes on below, deeper than that. */
  indent: number;
  pieces: CodePiece[];
}

function linesOf(code: CodePiece[]): CodeLine[] {
  const lines: CodePiece[][] = [[]];
  for (const piece of code) {
    const text = typeof piece === 'string' ? piece : piece.text;
    for (const [i, part] of (text.match(/[^\n]*\n|[^\n]+/g) ?? []).entries()) {
      if (i > 0) lines.push([]);
      lines.at(-1)!.push(typeof piece === 'string' ? part : { ...piece, text: part });
    }
    if (text.endsWith('\n')) lines.push([]);
  }
  return lines
    .filter((pieces) => pieces.length > 0)
    .map((pieces) => {
      const [first] = pieces;
      const spaces = /^ */.exec(typeof first === 'string' ? first : '')!;
      return { indent: spaces[0].length, pieces };
    });
}
