import { useState } from 'react';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { LoadError } from '../../ui/load-error';
import { navigate } from '../../ui/router';
import { sfx } from '../../ui/sounds';
import { SessionLoading, SessionNotice } from '../player/session-views';
import { BlitzGame } from './blitz-game';
import { BlitzIntro } from './blitz-intro';
import { BlitzResult } from './blitz-result';
import { finishPractice } from './finish-practice';
import { planBlitz } from './plan-blitz';
import type { BlitzScore } from './use-blitz';

/** A game of quick questions that lasts a minute and can be repeated. */
export default function BlitzScreen() {
  const [round, setRound] = useState(0);
  return <BlitzRound key={round} onRetry={() => setRound(round + 1)} />;
}

function BlitzRound({ onRetry }: { onRetry: () => void }) {
  const { t } = useI18n();
  const { data: plan, error, waiting, retry } = useFetched('blitz', planBlitz);
  const [best] = useState(() => useAppStore.getState().game.stats.blitzBest);
  const [phase, setPhase] = useState<'intro' | 'run' | BlitzScore>('intro');

  if (error) return <LoadError cause="network" busy={waiting} onRetry={retry} />;
  if (!plan) return <SessionLoading />;
  if (plan.questions.length === 0) {
    return (
      <SessionNotice>
        <EmptyState
          page
          title={t('practice.needLessons')}
          action={
            <Button block onClick={() => navigate('/learn')}>
              {t('nav.learn')}
            </Button>
          }
        />
      </SessionNotice>
    );
  }
  const { courseId, color, questions } = plan;
  if (phase === 'intro') {
    return <BlitzIntro color={color} best={best} onStart={() => setPhase('run')} />;
  }
  if (phase === 'run') {
    const finish = (score: BlitzScore) => {
      const { right, answered, sec } = score;
      if (answered > 0) {
        finishPractice({
          kind: 'blitz',
          course: courseId,
          correct: right,
          total: answered,
          sec,
        });
      }
      sfx.complete();
      setPhase(score);
    };
    return <BlitzGame color={color} questions={questions} onOver={finish} />;
  }
  return <BlitzResult color={color} score={phase} best={best} onRetry={onRetry} />;
}
