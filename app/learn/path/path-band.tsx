import styles from './path-band.module.css';
import type { PathPlace } from './path-layout';

interface PathBandProps {
  places: PathPlace[];
  height: number;
  /** How many nodes from the top the learner has reached. */
  reached: number;
}

const middleOf = ({ x, y, size }: PathPlace) => `${x} ${y + size / 2}`;

/** The band that joins the stars: filled behind the learner, only two edges ahead. */
export function PathBand({ places, height, reached }: PathBandProps) {
  const pieces = places.slice(1).map((place, i) => ({
    key: place.y,
    line: `M${middleOf(places[i]!)}L${middleOf(place)}`,
    done: i + 1 < reached,
  }));
  return (
    <svg
      className={styles.band}
      viewBox={`-120 0 240 ${height}`}
      width="240"
      height={height}
      aria-hidden="true"
    >
      {pieces.map(({ key, line, done }) => (
        <g key={key} data-done={done || undefined}>
          <path className={styles.edges} d={line} />
          <path className={styles.filling} d={line} />
        </g>
      ))}
    </svg>
  );
}
