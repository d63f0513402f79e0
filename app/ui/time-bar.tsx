import styles from './time-bar.module.css';

interface TimeBarProps {
  /** In seconds, like the limit. */
  left: number;
  limit: number;
  stopped?: boolean;
  /** It crosses the whole window. */
  edge?: boolean;
}

/** Time that runs out, in the colour `--time`. It begins full whenever it is drawn anew. */
export function TimeBar({ left, limit, stopped, edge }: TimeBarProps) {
  return (
    <div className={styles.bar} data-stopped={stopped || undefined} data-edge={edge || undefined}>
      <div style={{ '--left': left / limit, '--limit': `${limit}s` }} />
    </div>
  );
}
