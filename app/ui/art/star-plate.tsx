import type { ReactNode } from 'react';
import { starPath } from './star';
import styles from './star-plate.module.css';

interface StarPlateProps {
  /** Night blue, or gold for something earned. */
  tone?: 'night' | 'gold';
  /** With rays behind it. */
  rays?: boolean;
  /** Animates the change from a night blue star. */
  turns?: boolean;
  /** Leaves more room for what stands below. */
  small?: boolean;
  children: ReactNode;
}

/** A large flat star behind the picture of a great moment, such as a passed exam. */
export function StarPlate({ tone = 'night', rays, turns, small, children }: StarPlateProps) {
  return (
    <div
      className={styles.plate}
      data-tone={tone}
      data-turns={turns || undefined}
      data-small={small || undefined}
    >
      {rays && <Rays />}
      <svg className={styles.star} viewBox="0 0 100 100" aria-hidden="true">
        <path d={starPath(50, 50, 50, 0.8)} />
        <path d={starPath(50, 50, 43, 0.8)} />
      </svg>
      {children}
    </div>
  );
}

/** Rays from the middle of the parent element. */
export function Rays() {
  return <div className={styles.rays} aria-hidden="true" />;
}
