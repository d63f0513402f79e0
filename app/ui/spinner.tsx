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
