import styles from './time-bar.module.css';

interface TimeBarProps {
  /** In seconds, like the limit. */
  left: number;
  limit: number;
  stopped?: boolean;
  /** For a bar from one edge of the window to the other. */
  edge?: boolean;
}

/** A bar that shrinks while time runs out, in the colour `--time`. A new one always starts full. */
export function TimeBar({ left, limit, stopped, edge }: TimeBarProps) {
  return (
    <div className={styles.bar} data-stopped={stopped || undefined} data-edge={edge || undefined}>
      <div style={{ '--left': left / limit, '--limit': `${limit}s` }} />
    </div>
  );
}
