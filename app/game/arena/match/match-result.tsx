import { Swords, Trophy } from 'lucide-react';
import { useEffect, useState } from 'react';
import { isOnPodium } from '../../../core/engine/game/arena';
import type { ArenaOpponent, ArenaOutcome } from '../../../core/engine/game/arena-match';
import { useAppStore } from '../../../core/store';
import { useI18n, xpLabel } from '../../../core/text';
import { Confetti } from '../../../ui/art/confetti';
import { Hero } from '../../../ui/art/hero';
import { StarPlate } from '../../../ui/art/star-plate';
import { Button } from '../../../ui/button';
import { CountUp } from '../../../ui/count-up';
import { focusTitle } from '../../../ui/focus-title';
import { formatNumber } from '../../../ui/format';
import { navigate } from '../../../ui/router';
import { StagePage } from '../../../ui/stage-page';
import { motionAllowed } from '../../../ui/theme-motion';
import { BotBadge } from '../../bot-badge';
import styles from './match-result.module.css';
import { Mistakes } from './mistakes';
import { RatingCard } from './rating-card';
import { TodaysBoard } from './todays-board';
import type { MatchEnd } from './use-match';

interface MatchResultProps {
  end: MatchEnd;
  opp: ArenaOpponent | undefined;
  onAgain: () => void;
}

/** Milliseconds until the scores count up, the rating moves, and the new rating is reached. */
const steps = [400, 1300, 1750];

/** How many of the `steps` have passed; all of them where animations are switched off. */
function useSteps(): number {
  const [count, setCount] = useState(() => (motionAllowed() ? 0 : steps.length));
  useEffect(() => {
    const next = steps[count];
    if (next === undefined) return undefined;
    const timer = setTimeout(() => setCount(count + 1), next - (steps[count - 1] ?? 0));
    return () => clearTimeout(timer);
  }, [count]);
  return count;
}

export function MatchResult({ end, opp, onAgain }: MatchResultProps) {
  const { t } = useI18n<'game'>();
  const { hero, outfit } = useAppStore((state) => state.game);
  const step = useSteps();
  const { outcome, misses } = end;
  const { result, place, course } = outcome;
  const isGreat = result === 'win' || isOnPodium(place);
  useEffect(() => void focusTitle(), []);
  const go = (path: string) => () => navigate(path, { replace: true });

  return (
    <>
      <Confetti run={isGreat} count={160} />
      <StagePage
        late
        footer={
          <>
            {result ? (
              <Button
                block
                size="lg"
                icon={<Swords size={22} aria-hidden="true" />}
                onClick={onAgain}
              >
                {t('arena.result.again')}
              </Button>
            ) : (
              <Button
                block
                size="lg"
                icon={<Trophy size={22} aria-hidden="true" />}
                onClick={go(`/arena/board/${course}`)}
              >
                {t('arena.result.board')}
              </Button>
            )}
            <Button block variant="ghost" onClick={go('/arena')}>
              {t('arena.result.toArena')}
            </Button>
          </>
        }
      >
        <StarPlate small rays={isGreat}>
          <Hero
            className={styles.hero}
            id={hero}
            outfit={outfit}
            mood={isGreat ? 'happy' : result === 'loss' ? 'sad' : 'idle'}
            size={150}
            label=""
          />
        </StarPlate>
        <h1>{t(`arena.result.${result ?? 'tourney'}`)}</h1>
        {result ? (
          <>
            <Scores outcome={outcome} opp={opp} climb={step > 0} />
            <p>{t(`arena.result.${result}Text`)}</p>
            <RatingCard outcome={outcome} moves={step > 1} stands={step > 2} />
          </>
        ) : (
          <Place outcome={outcome} />
        )}
        <Figures outcome={outcome} />
        {!result && <TodaysBoard course={course} />}
        {/* A resumed tournament doesn't know earlier mistakes: an empty list would be wrong. */}
        {(misses.length > 0 || outcome.correct === outcome.total) && <Mistakes misses={misses} />}
      </StagePage>
    </>
  );
}

interface ScoresProps {
  outcome: ArenaOutcome;
  opp: ArenaOpponent | undefined;
  climb: boolean;
}

function Scores({ outcome, opp, climb }: ScoresProps) {
  const { t } = useI18n<'game'>();
  const { score, oppScore, oppName } = outcome;
  return (
    <div className={styles.scores}>
      <p>
        <CountUp to={climb ? score : 0} format={formatNumber} />
        <small>{t('arena.play.you')}</small>
      </p>
      <span>{t('arena.play.vs')}</span>
      <p>
        <CountUp to={climb ? (oppScore ?? 0) : 0} format={formatNumber} />
        <small>
          <span>{oppName ?? opp?.name}</span> <BotBadge />
        </small>
      </p>
    </div>
  );
}

function Place({ outcome: { place, score } }: { outcome: ArenaOutcome }) {
  const { t } = useI18n<'game'>();
  return (
    <>
      <b className={styles.place}>#{place}</b>
      <p>
        {t(isOnPodium(place) ? 'arena.result.podium' : 'arena.result.place', { n: place ?? 0 })}
        {`\u00a0· ${t('arena.tourney.score', { n: formatNumber(score) })}`}
      </p>
    </>
  );
}

function Figures({ outcome: { correct, total, reward, best } }: { outcome: ArenaOutcome }) {
  const { t, p } = useI18n<'game'>();
  const { xp, coins } = reward;
  const earned = (n: number) => (n > 0 ? `+${n}` : '—');
  return (
    <>
      <dl className={styles.figures}>
        <div>
          <dt>{t('arena.result.correct')}</dt>
          <dd>
            {correct}/{total}
          </dd>
        </div>
        <div>
          <dt>{xpLabel()}</dt>
          <dd>{earned(xp)}</dd>
        </div>
        <div>
          <dt>{p('coin', coins)}</dt>
          <dd>{earned(coins)}</dd>
        </div>
      </dl>
      {xp === 0 && coins === 0 && <p>{t('arena.result.noReward')}</p>}
      {best >= 3 && <p className={styles.best}>{t('arena.result.best', { n: best })}</p>}
    </>
  );
}
