import type { ReactNode } from 'react';
import styles from './go-sign.module.css';

/** The gold square of a night panel that is pressed as a whole; it sinks with the panel. */
export function GoSign({ children }: { children: ReactNode }) {
  return <span className={styles.go}>{children}</span>;
}
