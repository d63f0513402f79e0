import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import styles from './select-frame.module.css';

/** Adds the arrow that shows that a `select` opens. */
export function SelectFrame({ children }: { children: ReactNode }) {
  return (
    <span className={styles.frame}>
      {children}
      <ChevronDown size={18} aria-hidden="true" />
    </span>
  );
}
