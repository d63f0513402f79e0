import styles from './path-band.module.css';
import type { PathPlace } from './path-layout';

interface PathBandProps {
  places: PathPlace[];
  height: number;
  /** How many nodes from the top the learner has reached. */
  reached: number;
  /** The last node was reached just now, so the band's last piece is animated. */
  fills: boolean;
}

const middleOf = ({ y, size }: PathPlace) => y + size / 2;
const lineBetween = (from: PathPlace, to: PathPlace) =>
  `M${from.x} ${middleOf(from)}L${to.x} ${middleOf(to)}`;

/** The band that joins the stars: filled up to where the learner is, only outlined after that. */
export function PathBand({ places, height, reached, fills }: PathBandProps) {
  const pieces = places.slice(1).map((to, i) => ({ from: places[i]!, to }));
  const done = Math.max(0, reached - 1);
  const newest = fills && pieces[done - 1];
  const filled = newest ? done - 1 : done;
  return (
    <>
      <svg
        className={styles.band}
        viewBox={`-120 0 240 ${height}`}
        width="240"
        height={height}
        aria-hidden="true"
      >
        {[pieces.slice(filled), pieces.slice(0, filled)].map((part, isDone) => {
          const line = part.map(({ from, to }) => lineBetween(from, to)).join('');
          return (
            <g key={isDone} data-done={isDone === 1 || undefined}>
              <path className={styles.edges} d={line} />
              <path className={styles.filling} d={line} />
            </g>
          );
        })}
      </svg>
      {newest && <FillingPiece {...newest} />}
    </>
  );
}

/** The filled piece slides in behind a mask. */
function FillingPiece({ from, to }: { from: PathPlace; to: PathPlace }) {
  const [right, down] = [to.x - from.x, middleOf(to) - middleOf(from)];
  return (
    <span
      className={styles.mask}
      style={{
        top: middleOf(from),
        left: `calc(50% + ${from.x}px)`,
        height: Math.hypot(right, down),
        transform: `rotate(${-Math.atan2(right, down)}rad)`,
      }}
    >
      <span />
    </span>
  );
}
