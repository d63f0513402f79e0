import styles from './spinner.module.css';

export function Spinner({ size = 28 }: { size?: number }) {
  return (
    <div
      className={styles.spinner}
      role="status"
      aria-label="…"
      style={{ '--size': `${size}px` }}
    />
  );
}

/** Shown in place of a page's content while that is loading. */
export function PageSpinner() {
  return (
    <div className={styles.page}>
      <Spinner />
    </div>
  );
}
