import { Check, X } from 'lucide-react';
import type { ArenaAnswerResult } from '../../../core/engine/game/arena-match';
import { useI18n } from '../../../core/text';
import { InlineMarkup } from '../../../learn/theory/text-marks';
import { rightAnswer } from './right-answer';
import styles from './verdict.module.css';

interface VerdictProps {
  result: ArenaAnswerResult;
  isTimeout: boolean;
}

/** Slides in after each answer and says whether it was right. */
export function Verdict({ result, isTimeout }: VerdictProps) {
  const { t } = useI18n<'game'>();
  const { ok, points, correct, explanation } = result;
  const Sign = ok ? Check : X;
  return (
    <div className={styles.verdict} data-ok={ok}>
      <p className={styles.word}>
        <Sign size={24} strokeWidth={3} aria-hidden="true" />
        {t(ok ? 'arena.play.correct' : isTimeout ? 'arena.play.timeout' : 'arena.play.wrong')}
        {ok && points > 0 && <b>{t('arena.play.points', { n: points })}</b>}
      </p>
      {!ok && (
        <p className={styles.answer}>{t('arena.play.answerWas', { a: rightAnswer(t, correct) })}</p>
      )}
      {!ok && explanation && (
        <p>
          <InlineMarkup text={explanation} />
        </p>
      )}
    </div>
  );
}
