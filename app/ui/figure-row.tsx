import type { ReactNode } from 'react';
import styles from './figure-row.module.css';

interface FigureRowProps {
  large?: boolean;
  /** Over the whole width: in one row where there is room for all, else in columns. Long figures stay in columns. */
  spread?: boolean | 'columns';
  figures: readonly { label: string; value: ReactNode }[];
}

/** Figures side by side, with lines between them instead of boxes. */
export function FigureRow({ large, spread, figures }: FigureRowProps) {
  return (
    <dl className={styles.row} data-large={large} data-spread={spread}>
      {figures.map(({ label, value }) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
