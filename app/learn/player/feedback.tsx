import { Zap } from 'lucide-react';
import { useState } from 'react';
import type { AgeGroup, Exercise } from '../../content/dsl';
import { answerText } from '../../core/engine/learn/answers';
import { useAppStore } from '../../core/store';
import { type TextKey, useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { NextFrame } from '../../ui/next-frame';
import spoken from '../../ui/spoken.module.css';
import { currentStep, type PlayState } from '../session/play-state';
import { InlineMarkup } from '../theory/text-marks';
import { CorrectBurst } from './correct-burst';
import styles from './feedback.module.css';
import { PairsAnswer } from './pairs-answer';

const praises: Record<AgeGroup, TextKey> = {
  kids: 'lesson.praiseKids',
  teens: 'lesson.praise',
  adults: 'lesson.praiseAdult',
};

/** The praise for every fifth right answer in a row. From 20 on it stays the same. */
function calloutKey(streak: number, isAdult: boolean): TextKey | undefined {
  if (streak === 0 || streak % 5 !== 0) return undefined;
  const n = Math.min(streak, 20) as 5 | 10 | 15 | 20;
  return isAdult ? `lesson.callout${n}a` : `lesson.callout${n}`;
}

interface FeedbackProps {
  play: PlayState;
  /** The hearts that are left; only set if the answer has cost one. */
  heartsAfter: number | undefined;
}

/** What rises over the button once an answer is checked. */
export function Feedback({ play, heartsAfter }: FeedbackProps) {
  const step = currentStep(play);
  return (
    // Always rendered: screen readers announce a text only if its status region was there before.
    <div role="status">
      {step.kind === 'ex' && play.status !== 'idle' && (
        <Verdict key={play.index} ex={step.ex} play={play} heartsAfter={heartsAfter} />
      )}
    </div>
  );
}

function Verdict({ ex, play, heartsAfter }: FeedbackProps & { ex: Exercise }) {
  const { t, pick } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const group = useAppStore((state) => state.profile?.ageGroup) ?? 'teens';
  const isRight = play.status === 'correct';
  const [praise] = useState(() => pick(praises[group]) || t('lesson.correct'));
  const callout = isRight && calloutKey(play.streak, group === 'adults');

  return (
    <div className={styles.verdict} data-status={play.status}>
      <div className={styles.hero}>
        <NextFrame>
          <CorrectBurst run={isRight ? play.index + 1 : 0} />
          <Hero id={hero} outfit={outfit} mood={isRight ? 'happy' : 'sad'} size={64} label="" />
        </NextFrame>
      </div>
      <div className={styles.words}>
        <h2>{isRight ? praise : t('lesson.wrong')}</h2>
        {/* For screen readers only: everybody else sees the count at the top. */}
        {heartsAfter !== undefined && (
          <p className={spoken.only}>{`${t('hearts.title')}: ${heartsAfter}`}</p>
        )}
        {callout && (
          <p className={styles.callout}>
            <Zap size={18} fill="currentColor" aria-hidden="true" />
            {t(callout)}
          </p>
        )}
        {!isRight && (
          <p className={styles.answer}>
            <b>{t('lesson.answer')}</b> {ex.type !== 'match' && answerText(ex)}
            {/* answerText() is only ✓ or ✗ here, and a cross alone could be read as "wrong". */}
            {ex.type === 'tf' && ` ${t(ex.truth ? 'ex.tfTrue' : 'ex.tfFalse')}`}
          </p>
        )}
        {!isRight && ex.type === 'match' && <PairsAnswer ex={ex} missed={play.missedPairs} />}
      </div>
      {ex.explanation && (
        <p className={styles.reason}>
          <InlineMarkup text={ex.explanation} />
        </p>
      )}
    </div>
  );
}
