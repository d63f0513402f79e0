import { type RefObject, useEffect, useState } from 'react';
import { useI18n } from '../../core/text';
import type { SandboxLang } from './examples';
import styles from './program-result.module.css';
import type { Run } from './use-program';

declare const __SANDBOX_PAGE__: string;

interface ProgramResultProps {
  lang: SandboxLang;
  run: Run;
  frame: RefObject<HTMLIFrameElement | null>;
}

/** The web page that the learner wrote, or the program's output. */
export function ProgramResult({ lang, run, frame }: ProgramResultProps) {
  const { t } = useI18n();
  const isPage = lang === 'web';
  const text = useOutput(run);
  return (
    <div className={styles.result}>
      <iframe
        key={run.id}
        ref={frame}
        className={styles.frame}
        data-shown={isPage || undefined}
        title={t('sandbox.preview')}
        sandbox="allow-scripts"
        referrerPolicy="no-referrer"
        // The same address for every run: the browser caches the page, also for use offline.
        src={__SANDBOX_PAGE__}
      />
      {isPage && !run.program && <p className={styles.empty}>{t('sandbox.empty')}</p>}
      {(!isPage || text) && (
        <pre
          className={styles.output}
          role="log"
          aria-label={t('sandbox.console')}
          // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, also by keyboard
          tabIndex={0}
        >
          <span>{text || t('sandbox.empty')}</span>
        </pre>
      )}
    </div>
  );
}

/** Milliseconds. A program that runs longer than this is probably an endless loop. */
const longRun = 5000;

function useOutput({ id, program, lines, end }: Run): string {
  const { t } = useI18n();
  const [longId, setLongId] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setLongId(id), longRun);
    return () => clearTimeout(timer);
  }, [id]);
  if (end === 'offline') return t('sandbox.pyOffline');
  const isLong = program?.lang === 'js' && !end && longId === id;
  const text = [...lines, ...(isLong ? [t('sandbox.running')] : [])].join('\n');
  if (text || !program) return text;
  if (program.lang === 'python') return end ? '—' : t('sandbox.pyLoading');
  return end ? t('common.done') : '';
}
