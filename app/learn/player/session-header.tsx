import {
  Dumbbell,
  Headphones,
  Infinity as InfinityIcon,
  RotateCcw,
  Target,
  X,
  Zap,
} from 'lucide-react';
import { useRef } from 'react';
import { useGameSummary } from '../../core/selectors';
import { useI18n } from '../../core/text';
import { HeartIcon } from '../../ui/art/icons';
import { IconButton } from '../../ui/button';
import { ProgressBar } from '../../ui/progress-bar';
import { type PlayState, playProgress } from '../session/play-state';
import type { SessionConfig } from '../session/session-config';
import styles from './session-header.module.css';

const icons = { practice: Dumbbell, review: RotateCcw, listen: Headphones };

interface SessionHeaderProps {
  cfg: SessionConfig;
  play: PlayState;
  onQuit: () => void;
}

export function SessionHeader({ cfg, play, onQuit }: SessionHeaderProps) {
  const { t } = useI18n();
  const { kind } = cfg;
  const { value, max } = playProgress(play);
  const { streak, correct } = play;
  // No streak is longer than the session: a mistake adds an exercise, but also ends the streak.
  const longestStreak = cfg.steps.length;
  const KindIcon = kind !== 'lesson' && kind !== 'test' && icons[kind];

  return (
    <header className={styles.header}>
      <IconButton label={t('lesson.quit')} onClick={onQuit}>
        <X size={28} strokeWidth={2.4} />
      </IconButton>
      <div className={styles.progress}>
        <ProgressBar value={value} max={max} label={cfg.title} />
        {value > 0 && <span key={value} className={styles.flash} />}
      </div>
      <span className={styles.comboRoom} data-text={t('lesson.combo', { n: longestStreak })}>
        {streak >= 3 && (
          <span key={streak} className={styles.combo}>
            <Zap size={18} fill="currentColor" aria-hidden="true" />
            {t('lesson.combo', { n: streak })}
          </span>
        )}
      </span>
      {kind === 'lesson' && <HeartCount />}
      {kind === 'test' && (
        <span className={styles.count}>
          <Target size={22} strokeWidth={2.2} aria-hidden="true" />
          {correct}/{max}
        </span>
      )}
      {KindIcon && <KindIcon className={styles.kind} strokeWidth={2.2} aria-hidden="true" />}
    </header>
  );
}

function HeartCount() {
  const { t } = useI18n();
  const { hearts, heartsFree } = useGameSummary();
  // Only a lost heart shakes the count. `hits` is its key: a new element restarts the animation.
  const seen = useRef({ hearts, hits: 0 });
  if (hearts !== seen.current.hearts) {
    const { hits } = seen.current;
    seen.current = { hearts, hits: hearts < seen.current.hearts ? hits + 1 : hits };
  }
  const { hits } = seen.current;
  return (
    <span
      key={hits}
      className={styles.count}
      data-hit={hits > 0 || undefined}
      role="img"
      aria-label={`${t('hearts.title')}: ${heartsFree ? '∞' : hearts}`}
    >
      <HeartIcon size={24} />
      {heartsFree ? <InfinityIcon size={22} aria-hidden="true" /> : hearts}
    </span>
  );
}
