import { ChevronDown } from 'lucide-react';
import { useI18n } from '../../../core/text';
import { stripInlineMarkup } from '../../../learn/theory/text-marks';
import styles from './mistakes.module.css';
import { rightAnswer } from './right-answer';
import type { Miss } from './use-match';

/** Up to this many mistakes, the list is unfolded from the start. */
const mostOpen = 3;

export function Mistakes({ misses }: { misses: readonly Miss[] }) {
  const { t } = useI18n<'game'>();
  const count = misses.length;
  return (
    <details className={styles.fold} open={count > 0 && count <= mostOpen}>
      <summary>
        <h2>
          {t('arena.result.review')} {count > 0 && <span>{count}</span>}
        </h2>
        <ChevronDown size={22} aria-hidden="true" />
      </summary>
      {count === 0 && <p>{t('arena.result.noMistakes')}</p>}
      {misses.map(({ prompt, correct, explanation }, i) => (
        <div key={i} className={styles.miss}>
          <h3>{stripInlineMarkup(prompt)}</h3>
          <p className={styles.right}>
            {t('arena.result.correctIs', { a: rightAnswer(t, correct) })}
          </p>
          {explanation && <p>{stripInlineMarkup(explanation)}</p>}
        </div>
      ))}
      {count > 0 && <p>{t('arena.result.mistakesSaved')}</p>}
    </details>
  );
}
