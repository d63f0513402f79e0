import { Check, X } from 'lucide-react';
import { useState } from 'react';
import type { GapExercise } from '../../content/dsl';
import { shuffleIndices } from '../../core/shuffle';
import { useI18n } from '../../core/text';
import { CodeBlock } from '../code-block';
import styles from './gap-widget.module.css';
import { OptionList } from './option-list';
import type { WidgetProps } from './widget';

export function GapWidget({ ex, answer, setAnswer, status, onSubmit }: WidgetProps<GapExercise>) {
  const { t } = useI18n();
  const [order] = useState(() => shuffleIndices(ex.options.length));
  const [before, after = ''] = ex.text.split('___');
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
      {/* As wide as the longest option from the start, so that a pick moves no word. */}
      {ex.options.map((option, i) => (
        <span key={i} className={styles.room} data-text={option} />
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
          {before}
          {slot}
          {after}
        </p>
      )}
      <OptionList
        mono={ex.code}
        options={ex.options}
        order={order}
        selected={typeof answer === 'number' ? [answer] : []}
        onPick={setAnswer}
        status={status}
        correct={[ex.answer]}
        onSubmit={onSubmit}
      />
    </>
  );
}
