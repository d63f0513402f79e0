import type { ReactNode } from 'react';
import styles from './figure-row.module.css';

interface FigureRowProps {
  large?: boolean;
  /** Full width, in wide windows as one row. `columns` never becomes one row, for long figures. */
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
