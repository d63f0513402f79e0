import type { ReactNode } from 'react';
import { starPath } from '../../ui/art/star';
import { lessonSize, nodeEdge } from './path-layout';
import styles from './path-node.module.css';

export type NodeState = 'done' | 'current' | 'locked';

interface PathNodeProps {
  state: NodeState;
  icon: ReactNode;
  label: string;
  size?: number;
  /** Said after the label where the look alone tells why the node doesn't open. */
  hint?: string;
  expanded?: boolean;
  onClick: () => void;
}

export function PathNode({
  state,
  icon,
  label,
  size = lessonSize,
  hint,
  expanded,
  onClick,
}: PathNodeProps) {
  const middle = size / 2;
  const radius = middle - 3;
  return (
    <button
      type="button"
      className={styles.node}
      data-state={state}
      style={{ width: size, height: size + nodeEdge }}
      aria-label={label}
      aria-description={hint}
      aria-current={state === 'current' ? 'step' : undefined}
      aria-expanded={expanded}
      onClick={onClick}
    >
      <svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} aria-hidden="true">
        {state === 'current' && (
          <path className={styles.ring} d={starPath(middle, middle + 3, radius * 1.34, 0.8)} />
        )}
        <path className={styles.edge} d={starPath(middle, middle + 7, radius, 0.8)} />
        <g className={styles.face}>
          <path className={styles.top} d={starPath(middle, middle, radius, 0.8)} />
          <path className={styles.inner} d={starPath(middle, middle, radius * 0.82, 0.8)} />
        </g>
      </svg>
      <span className={styles.icon}>{icon}</span>
    </button>
  );
}
