import type { CSSProperties } from 'react';
import { girihTile } from './drawings';
import styles from './girih-pattern.module.css';

type GirihPatternProps = {
  /** Unique on the page. */
  id: string;
  color?: string;
  scale?: number;
  style?: CSSProperties;
};

/** A background of star tiles. Don't put it behind text, and give it a size that cuts no star. */
export function GirihPattern({
  id,
  color = 'rgba(255, 255, 255, 0.12)',
  scale = 1,
  style,
}: GirihPatternProps) {
  const tile = 48 * scale;
  return (
    <svg className={styles.pattern} aria-hidden="true" style={style}>
      <defs>
        <pattern id={id} width={tile} height={tile} patternUnits="userSpaceOnUse">
          <path
            transform={`scale(${scale})`}
            fill="none"
            stroke={color}
            stroke-width="1.2"
            d={girihTile}
          />
        </pattern>
      </defs>
      <rect width="100%" height="100%" fill={`url(#${id})`} />
    </svg>
  );
}

/** The band of stars at the top of a night panel or a page. */
export function TileFrieze({ id }: { id: string }) {
  return (
    <div className={styles.frieze}>
      <div className={styles.stars}>
        <GirihPattern id={id} color="#45CFC2" scale={0.5} />
      </div>
    </div>
  );
}
