import type { ReactNode } from 'react';
import { starPath } from '../../ui/art/star';
import { unlessDoublePress } from '../../ui/double-press';
import { lessonSize, nodeEdge } from './path-layout';
import styles from './path-node.module.css';

export type NodeState = 'done' | 'current' | 'locked';

interface NodeLook {
  state: NodeState;
  icon: ReactNode;
}

interface PathNodeProps extends NodeLook {
  /** For its bubble. */
  id?: string;
  /** What it looked like until now. The new look grows out of its middle at `--grow-at`. */
  was?: NodeLook | undefined;
  label: string;
  size?: number;
  /** Said after the label where the look alone tells why the node doesn't open. */
  hint?: string;
  expanded?: boolean;
  onClick: () => void;
  /** Stands over both looks. */
  children?: ReactNode;
}

export function PathNode({
  id,
  state,
  icon,
  was,
  label,
  size = lessonSize,
  hint,
  expanded,
  onClick,
  children,
}: PathNodeProps) {
  return (
    <button
      id={id}
      type="button"
      className={styles.node}
      style={{ width: size, height: size + nodeEdge }}
      aria-label={label}
      aria-description={hint}
      aria-current={state === 'current' ? 'step' : undefined}
      aria-expanded={expanded}
      onClick={unlessDoublePress(onClick)}
    >
      {was && <Look {...was} size={size} change="goes" />}
      <Look state={state} icon={icon} size={size} change={was && 'comes'} />
      {children}
    </button>
  );
}

interface LookProps extends NodeLook {
  size: number;
  change: 'comes' | 'goes' | undefined;
}

function Look({ state, icon, size, change }: LookProps) {
  const middle = size / 2;
  const radius = middle - 3;
  const box = { width: size, height: size, viewBox: `0 0 ${size} ${size}` };
  return (
    <>
      {state === 'current' && (
        <svg className={styles.ring} data-change={change} {...box} aria-hidden="true">
          <path d={starPath(middle, middle + 3, radius * 1.34, 0.8)} />
        </svg>
      )}
      <span className={styles.look} data-state={state} data-change={change}>
        <svg {...box} aria-hidden="true">
          <path className={styles.edge} d={starPath(middle, middle + 7, radius, 0.8)} />
          <g className={styles.face}>
            <path className={styles.top} d={starPath(middle, middle, radius, 0.8)} />
            <path className={styles.inner} d={starPath(middle, middle, radius * 0.82, 0.8)} />
          </g>
        </svg>
        <span className={styles.icon}>{icon}</span>
      </span>
    </>
  );
}
