import { Check, X } from 'lucide-react';
import type { GapExercise } from '../../content/dsl';
import { useI18n } from '../../core/text';
import { CodeBlock } from '../theory/code-block';
import { ChoiceWidget } from './choice-widget';
import styles from './gap-widget.module.css';
import type { WidgetProps } from './widget';

export function GapWidget(props: WidgetProps<GapExercise>) {
  const { t } = useI18n();
  const { ex, answer, setAnswer, status, lang } = props;
  const [before = '', after = ''] = ex.text.split('___');
  // The letters right before the gap. If only a word's ending is missing, no line may break there.
  const stem = /[\p{Script=Latin}\p{Script=Cyrillic}‘’]*$/u.exec(before)?.[0] ?? '';
  const picked = typeof answer === 'number' ? ex.options[answer] : undefined;
  const slot = (
    <button
      type="button"
      className={styles.slot}
      data-state={status === 'idle' ? (picked ? 'filled' : undefined) : status}
      aria-label={picked ?? t('ex.gap')}
      title={picked && t('ex.tapToRemove')}
      disabled={status !== 'idle'}
      onClick={() => setAnswer(null)}
    >
      {/* Invisible: makes the gap as wide as the longest option, so that a pick moves no word. */}
      {ex.options.map((option, i) => (
        <span key={i} className={styles.placeholder} data-text={option} />
      ))}
      <span>{picked ?? '\u00a0'}</span>
      {status === 'correct' && <Check />}
      {status === 'wrong' && <X />}
    </button>
  );
  return (
    <>
      {ex.code ? (
        <CodeBlock code={`${before}___${after}`} blank={slot} />
      ) : (
        <p className={styles.sentence}>
          <span lang={lang}>{before.slice(0, before.length - stem.length)}</span>
          <span className={styles.word}>
            {stem}
            {slot}
          </span>
          <span lang={lang}>{after}</span>
        </p>
      )}
      <ChoiceWidget {...props} mono={ex.code} />
    </>
  );
}
