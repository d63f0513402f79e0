import type { ReactNode } from 'react';
import styles from './arch.module.css';

/** The outline for a width of 100; only its straight sides stretch. */
export function archPath(height: number): string {
  return `M0 ${height}V47C0 27 10 19 25 12.2C36 7.2 44 3.5 50 0C56 3.5 64 7.2 75 12.2C90 19 100 27 100 47V${height}Z`;
}

interface ArchProps {
  /** For a width of 100. */
  height: number;
  /** Edge and step; night blue unless the colour says something. */
  color?: string;
  className?: string;
  children?: ReactNode;
}

/** The stage of a mascot. What stands in it is laid over the drawing, its feet just above the step. */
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
