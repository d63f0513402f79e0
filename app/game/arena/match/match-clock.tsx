import { Clock, Swords, Trophy } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { ArenaMatch } from '../../../core/engine/game/arena-match';
import { useI18n } from '../../../core/text';
import { TimeBar } from '../../../ui/time-bar';
import styles from './match-clock.module.css';

/** From here on the clock is highlighted. */
const lastSeconds = 5;

interface MatchClockProps {
  match: ArenaMatch;
  index: number;
  shownAt: number;
  isRunning: boolean;
}

/** The time left for one question: as a line that runs out, and in whole seconds. */
export function MatchClock({ match, index, shownAt, isRunning }: MatchClockProps) {
  const { t } = useI18n<'game'>();
  const { kind, limitMs, questions } = match;
  const left = useSecondsLeft(shownAt + limitMs, isRunning);
  const Kind = kind === 'duel' ? Swords : Trophy;
  return (
    <div className={styles.clock} data-last={(isRunning && left <= lastSeconds) || undefined}>
      <TimeBar edge left={left} limit={limitMs / 1000} stopped={!isRunning} />
      <p className={styles.line}>
        <span className={styles.question}>
          <Kind size={18} aria-hidden="true" />
          {t('arena.play.question', { n: index + 1, total: questions.length })}
        </span>
        <span className={styles.seconds} role="timer">
          <Clock size={18} aria-hidden="true" />
          <b key={left}>{t('arena.play.seconds', { n: left })}</b>
        </span>
      </p>
    </div>
  );
}

const tickMs = 100;

/** The seconds left, counted one tick short: the last tick before the end then shows 0. */
function useSecondsLeft(until: number, isRunning: boolean): number {
  const secondsNow = () => Math.max(0, Math.ceil((until - Date.now() - tickMs) / 1000));
  const [left, setLeft] = useState(secondsNow);
  useEffect(() => {
    const tick = () => setLeft(secondsNow());
    tick();
    if (!isRunning) return undefined;
    const timer = setInterval(tick, tickMs);
    return () => clearInterval(timer);
  }, [until, isRunning]);
  return left;
}
