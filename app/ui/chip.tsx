import type { ReactNode } from 'react';
import styles from './chip.module.css';

type ChipProps = {
  /** The meaning of the colour, in this order: earned, done, wrong, chosen, neutral. */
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
