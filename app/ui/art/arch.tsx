import type { ReactNode } from 'react';
import styles from './arch.module.css';

/** The outline of an arch 100 wide. A larger `height` makes only its straight sides longer. */
export function archPath(height: number): string {
  return `M0 ${height}V47C0 27 10 19 25 12.2C36 7.2 44 3.5 50 0C56 3.5 64 7.2 75 12.2C90 19 100 27 100 47V${height}Z`;
}

interface ArchProps {
  /** For a width of 100. */
  height: number;
  /** The colour of the edge and the step. */
  color?: string;
  className?: string;
  children?: ReactNode;
}

/** An arch for a mascot: the children are laid over the drawing and stand on its step. */
export function Arch({ height, color = 'var(--night-line)', className, children }: ArchProps) {
  const path = archPath(height);
  return (
    <div className={className ? `${styles.arch} ${className}` : styles.arch}>
      <svg viewBox={`0 0 100 ${height}`} aria-hidden="true">
        <path d={path} fill="var(--night)" stroke={color} />
        <path
          className={styles.inner}
          d={path}
          fill="none"
          stroke={color}
          transform={`translate(5 5.5) scale(.9 ${(height - 5.5) / height})`}
        />
      </svg>
      {children}
      <div className={styles.step} style={{ background: color }} />
    </div>
  );
}
