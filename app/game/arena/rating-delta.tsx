import styles from './rating-delta.module.css';

/** How far a duel has moved the rating. */
export function RatingDelta({ delta }: { delta: number }) {
  return (
    <b className={styles.delta} data-lost={delta < 0 || undefined}>
      {delta < 0 ? `−${-delta}` : `+${delta}`}
    </b>
  );
}
