import { useEffect, useId, useRef, useState } from 'react';
import { rankForLevel } from '../../core/engine/progress/levels';
import { useI18n } from '../../core/text';
import { Confetti } from '../../ui/art/confetti';
import { Button } from '../../ui/button';
import { sfx } from '../../ui/sounds';
import { StagePage } from '../../ui/stage-page';
import { useSessionKeys } from '../../ui/use-session-keys';
import type { SessionSummary } from '../session/finish-session';
import type { SessionConfig } from '../session/session-config';
import { AchievementsResult, achievementColor } from './result-achievements';
import { LevelResult } from './result-level';
import { type ResultStage, stageAfter } from './result-stage';
import { StreakResult } from './result-streak';
import { SummaryResult } from './result-summary';

interface ResultScreenProps {
  cfg: SessionConfig;
  summary: SessionSummary;
  onDone: () => void;
  /** After a test that wasn't passed. */
  onRetry?: (() => void) | undefined;
}

const stages = {
  main: SummaryResult,
  streak: StreakResult,
  level: LevelResult,
  ach: AchievementsResult,
};

/** The results of a session, one stage after the other. */
export function ResultScreen({ cfg, summary, onDone, onRetry }: ResultScreenProps) {
  const { t } = useI18n();
  const [stage, setStage] = useState<ResultStage>('main');
  const button = useRef<HTMLButtonElement>(null);
  const heading = useId();
  const failed = summary.passed === false;
  const Stage = stages[stage];

  // With the focus on the button, Enter goes on, and screen readers read the stage's heading too.
  useEffect(() => button.current?.focus({ preventScroll: true }), [stage]);
  // Enter also works when the focus is elsewhere, as in the rest of the session.
  useSessionKeys(
    () => button.current?.click(),
    () => {},
  );

  const goOn = () => {
    const next = stageAfter(stage, summary);
    if (next === 'streak') sfx.streak();
    if (next === 'level') sfx.levelUp();
    if (next) setStage(next);
    else onDone();
  };

  const color =
    stage === 'level'
      ? rankForLevel(summary.level).color
      : stage === 'ach'
        ? achievementColor(summary)
        : cfg.color;
  return (
    <>
      <Confetti run={stage === 'main' && !failed ? 1 : stage === 'level' ? 2 : 0} />
      <StagePage
        color={color}
        stage={stage}
        footer={
          failed ? (
            <>
              <Button ref={button} block size="lg" aria-describedby={heading} onClick={onRetry}>
                {t('common.retry')}
              </Button>
              <Button block variant="ghost" onClick={onDone}>
                {t('common.continue')}
              </Button>
            </>
          ) : (
            <Button
              // A new element for each stage, so that it is focused and announced again.
              key={stage}
              ref={button}
              block
              size="lg"
              aria-describedby={heading}
              onClick={goOn}
            >
              {t('result.continue')}
            </Button>
          )
        }
      >
        <Stage kind={cfg.kind} summary={summary} headingId={heading} />
      </StagePage>
    </>
  );
}
