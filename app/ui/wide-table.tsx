import type { ReactNode } from 'react';
import styles from './wide-table.module.css';

interface WideTableProps {
  label: string;
  /** For the looks of its columns. */
  className?: string;
  children: ReactNode;
}

/** A table that scrolls inside itself, while its first column stays. */
export function WideTable({ label, className, children }: WideTableProps) {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it too
    <section className={styles.scroll} tabIndex={0} aria-label={label}>
      <table className={[styles.table, className].filter(Boolean).join(' ')}>{children}</table>
    </section>
  );
}
