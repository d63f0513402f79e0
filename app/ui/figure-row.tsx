import styles from './figure-row.module.css';

interface FigureRowProps {
  large?: boolean;
  figures: readonly { label: string; value: string | number }[];
}

/** Figures side by side, with lines between them instead of boxes. */
export function FigureRow({ large, figures }: FigureRowProps) {
  return (
    <dl className={styles.row} data-large={large}>
      {figures.map(({ label, value }) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
