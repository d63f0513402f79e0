import { starPath } from './star';
import styles from './torn-path.module.css';

const star = starPath(0, 0, 42.5, 0.8);
const innerStar = starPath(0, 0, 35, 0.8);
const tornBand = 'M-800-9H-51l-9 5 11 5-10 5 7 3H-800';

const check = 'M-13.5 0l9 9 18-19';
const signs = {
  network: 'M-14.5-14.5l29 29M-14.5-3a21 21 0 0 1 29 0M-9 4a12 12 0 0 1 18 0M0 10h.01',
  generic: 'M0-13V3.5M0 12.5h.01',
};

interface StarProps {
  x: number;
  sign: string;
  done?: boolean;
}

function Star({ x, sign, done }: StarProps) {
  return (
    <g className={styles.star} transform={`translate(${x})`} data-done={done}>
      <path className={styles.edge} d={star} transform="translate(0 7)" />
      <path className={styles.face} d={star} />
      <path className={styles.inner} d={innerStar} />
      <path className={styles.sign} d={sign} />
    </g>
  );
}

/** A course path that is torn before the next star. The sign on that star shows the cause. */
export function TornPath({ cause }: { cause: keyof typeof signs }) {
  return (
    <svg className={styles.picture} aria-hidden="true">
      <svg x="50%" y="50%" overflow="visible" aria-hidden="true">
        <path className={styles.band} d={tornBand} data-done />
        <path className={styles.band} d={tornBand} transform="scale(-1 1)" />
        <Star x={-133} sign={check} done />
        <Star x={133} sign={signs[cause]} />
      </svg>
    </svg>
  );
}
