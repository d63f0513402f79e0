import type { ReactNode } from 'react';
import styles from './chip.module.css';

type ChipProps = {
  /** What the note says: earned, done, wrong, chosen, or nothing of the kind. */
  tone?: 'gold' | 'ok' | 'bad' | 'sel' | 'plain';
  icon?: ReactNode;
  children: ReactNode;
};

/** A short note beside something, not a button. */
export function Chip({ tone = 'plain', icon, children }: ChipProps) {
  return (
    <span className={styles.chip} data-tone={tone}>
      {icon}
      {children}
    </span>
  );
}
