import type { ReactNode } from 'react';
import styles from './panel.module.css';

interface PanelProps {
  title: string;
  hint?: string;
  /** Without padding, so that a table reaches from edge to edge. */
  flush?: boolean;
  /** As wide as two panels. */
  wide?: boolean;
  children: ReactNode;
}

export function Panel({ title, hint, flush, wide, children }: PanelProps) {
  return (
    <section className={styles.panel} data-flush={flush} data-wide={wide}>
      <h2>{title}</h2>
      {hint && <p className={styles.hint}>{hint}</p>}
      {children}
    </section>
  );
}
