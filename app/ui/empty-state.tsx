import type { ReactNode } from 'react';
import { Hero, type HeroMood } from './art/hero';
import styles from './empty-state.module.css';

type EmptyStateProps = {
  title: string;
  text?: ReactNode;
  /** Usually a `Button`. */
  action?: ReactNode;
  hero?: string;
  mood?: HeroMood;
};

export function EmptyState({
  title,
  text,
  action,
  hero = 'humo',
  mood = 'think',
}: EmptyStateProps) {
  return (
    <div className={styles.empty}>
      <Hero id={hero} mood={mood} size={112} label="" />
      <h3>{title}</h3>
      {text && <p>{text}</p>}
      {action && <div className={styles.action}>{action}</div>}
    </div>
  );
}
