import type { ReactNode } from 'react';
import { Hero, type HeroMood } from './art/hero';
import styles from './empty-state.module.css';

type EmptyStateProps = {
  /** The screen shows nothing else, so the title is its `h1`. */
  page?: boolean;
  title: string;
  text?: ReactNode;
  /** Usually a `Button`. */
  action?: ReactNode;
  hero?: string;
  mood?: HeroMood;
};

export function EmptyState({
  page,
  title,
  text,
  action,
  hero = 'humo',
  mood = 'think',
}: EmptyStateProps) {
  const Heading = page ? 'h1' : 'h3';
  return (
    <div className={styles.empty} data-page={page}>
      <Hero id={hero} mood={mood} size={112} label="" />
      <Heading>{title}</Heading>
      {text && <p>{text}</p>}
      {action && <div className={styles.action}>{action}</div>}
    </div>
  );
}
