import { Fragment, type ReactNode, useEffect, useMemo, useRef } from 'react';
import styles from './code-block.module.css';
import { highlightCode } from './highlight-code';
import { Passage } from './passage';
import { keepNumbersWhole } from './text-marks';

type CodeBlockProps = {
  code: string;
  /** `passage` is a text to read, quoted paragraph by paragraph. */
  lang?: string;
  /** Replaces `___` in the code. */
  blank?: ReactNode;
};

/** Text in columns, such as a table or a drawing made of letters: wrapping would destroy it. */
const columns = /\S {3,}\S.* {3,}\S/;

export function CodeBlock({ code, lang = 'text', blank }: CodeBlockProps) {
  const pieces = useMemo(
    () => highlightCode(lang === 'text' ? keepNumbersWhole(code) : code, lang),
    [code, lang],
  );
  const block = useRef<HTMLPreElement>(null);
  // Only what has the focus scrolls by keyboard. Code that fits needn't scroll, so Tab skips it.
  useEffect(() => {
    const { current } = block;
    if (current && current.scrollWidth > current.clientWidth) current.tabIndex = 0;
  }, []);
  if (lang === 'passage') return <Passage text={code} />;
  return (
    // The panel is dark in both themes, so it always uses the dark theme's colours.
    <pre
      ref={block}
      className={styles.code}
      data-theme="dark"
      data-lang={lang === 'text' ? undefined : lang}
      data-wrap={(lang === 'text' && !blank && !columns.test(code)) || undefined}
    >
      <code>
        {pieces.map((piece, i) =>
          typeof piece === 'string' ? (
            <Fragment key={i}>{blank ? fillBlank(piece, blank) : piece}</Fragment>
          ) : (
            <span key={i} className={styles[piece.cls]}>
              {piece.text}
            </span>
          ),
        )}
      </code>
    </pre>
  );
}

function fillBlank(text: string, blank: ReactNode) {
  const [before, after] = text.split('___');
  return after === undefined ? text : [before, blank, after];
}
