import type { ReactNode } from 'react';
import { Hero, type HeroMood } from '../../../ui/art/hero';
import { formatNumber } from '../../../ui/format';
import { ProgressBar } from '../../../ui/progress-bar';
import styles from './lane.module.css';

interface LaneProps {
  hero: string;
  outfit?: string | null;
  /** How the last answer went. Only the opponent's lane shows it. */
  mood?: HeroMood;
  /** The mood in words. */
  moodText?: string;
  name: string;
  badge?: ReactNode;
  score: number;
  answered: number;
  total: number;
  color: 'course' | 'gold';
}

/** How far one of the two players has come. */
export function Lane(props: LaneProps) {
  const { hero, outfit, mood, moodText = '', name, badge, score, answered, total, color } = props;
  return (
    <section className={styles.lane} aria-label={name}>
      <span key={mood && answered} className={styles.face} data-mood={mood}>
        <Hero id={hero} outfit={outfit} mood={mood} size={34} label={moodText} still />
      </span>
      <b className={styles.name}>{name}</b>
      <span className={styles.score}>
        <b key={score}>{formatNumber(score)}</b>
        {badge}
      </span>
      <ProgressBar
        className={styles.bar}
        value={answered}
        max={Math.max(1, total)}
        color={color}
        label={name}
      />
    </section>
  );
}
