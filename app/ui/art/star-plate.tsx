import type { ReactNode } from 'react';
import { starPath } from './star';
import styles from './star-plate.module.css';

interface StarPlateProps {
  /** Night blue, or the light of something earned. */
  tone?: 'night' | 'gold';
  /** With rays behind it. */
  rays?: boolean;
  /** It was night blue a moment ago. */
  turns?: boolean;
  /** Much stands below it. */
  small?: boolean;
  children: ReactNode;
}

/** The stage of a great moment: one large flat star. */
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

/** They leave from the middle of the element that holds them. */
export function Rays() {
  return <div className={styles.rays} aria-hidden="true" />;
}
