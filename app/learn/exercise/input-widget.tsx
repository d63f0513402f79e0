import { Check, X } from 'lucide-react';
import { useEffect, useRef } from 'react';
import type { InputExercise } from '../../content/dsl';
import { useI18n } from '../../core/text';
import styles from './input-widget.module.css';
import type { WidgetProps } from './widget';

/** Answers that look like code are typed in a monospace font: letters are easier to compare. */
const needsMonoFont = (answer = '') => /[(){}<>=_.]|^[a-z]+$/.test(answer);

export function InputWidget({ ex, answer, setAnswer, status }: WidgetProps<InputExercise>) {
  const { t } = useI18n();
  const field = useRef<HTMLInputElement>(null);

  // After the exercise's entrance animation, which an opening keyboard would disturb.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus({ preventScroll: true }), 250);
    return () => clearTimeout(timer);
  }, []);

  return (
    <div className={styles.field} data-state={status}>
      <input
        ref={field}
        type="text"
        className={needsMonoFont(ex.answers[0]) ? styles.mono : undefined}
        value={typeof answer === 'string' ? answer : ''}
        placeholder={ex.placeholder ?? t('ex.placeholder')}
        aria-label={t('ex.input')}
        autoCapitalize="none"
        autoCorrect="off"
        autoComplete="off"
        spellcheck={false}
        enterkeyhint="done"
        disabled={status !== 'idle'}
        onInput={(event) => setAnswer(event.currentTarget.value || null)}
      />
      {status === 'correct' && <Check />}
      {status === 'wrong' && <X />}
    </div>
  );
}
