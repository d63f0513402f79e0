import styles from './sparks.module.css';
import { starPath } from './star';

const colors = ['gold', 'gold-in', 'violet', 'flame', 'lapis', 'turq'];
const sizes = [12, 7, 9, 12, 7, 9];
const reach = [92, 82, 96, 86, 97, 87, 78, 98, 88, 78, 92, 80];

/** Twelve stars that fly out once from the middle of their container. */
export function Sparks() {
  return reach.map((distance, i) => (
    <svg
      key={i}
      className={styles.spark}
      viewBox="-1 -1 2 2"
      width={sizes[i % 6]}
      height={sizes[i % 6]}
      style={{
        '--angle': `${i * 30 + 12}deg`,
        '--distance': `${distance}px`,
        fill: `var(--${colors[i % 6]})`,
      }}
      aria-hidden="true"
    >
      <path d={starPath(0, 0, 1, 0.7)} />
    </svg>
  ));
}
