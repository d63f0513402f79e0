import type { ReactNode } from 'react';
import styles from './go-sign.module.css';

/** The gold square on a panel that is one large button. It sinks when the panel is pressed. */
export function GoSign({ children }: { children: ReactNode }) {
  return <span className={styles.go}>{children}</span>;
}
