import type { ReactNode } from 'react';
import styles from './wide-table.module.css';

interface WideTableProps {
  label: string;
  /** Styles the columns. */
  className?: string;
  children: ReactNode;
}

/** A table that scrolls inside itself, while its first column stays. */
export function WideTable({ label, className, children }: WideTableProps) {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: so that the keyboard can scroll the table
    <section className={styles.scroll} tabIndex={0} aria-label={label}>
      <table className={[styles.table, className].filter(Boolean).join(' ')}>{children}</table>
    </section>
  );
}
