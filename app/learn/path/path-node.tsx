import type { ReactNode } from 'react';
import { starPath } from '../../ui/art/star';
import { lessonSize, nodeEdge } from './path-layout';
import styles from './path-node.module.css';

export type NodeState = 'done' | 'current' | 'locked';

interface NodeLook {
  state: NodeState;
  icon: ReactNode;
}

interface PathNodeProps extends NodeLook {
  /** For a PathBubble, which needs the id of its node. */
  id?: string;
  /** The look before a change. At `--grow-at`, the new look grows out of its middle. */
  was?: NodeLook | undefined;
  label: string;
  size?: number;
  /** The node's state for screen readers; everybody else sees it from the look. */
  hint?: string;
  expanded?: boolean;
  onClick: () => void;
  /** Drawn above the old and the new look. */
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
      onClick={onClick}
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

const drawings = new Map<number, { star: string; ring: string }>();

/** The star as markup text: browsers parse it much faster than they create single elements. */
function drawingOf(size: number) {
  const known = drawings.get(size);
  if (known) return known;
  const middle = size / 2;
  const radius = middle - 3;
  const path = (lower: number, scale: number, className = '') =>
    `<path class="${className}" d="${starPath(middle, middle + lower, radius * scale, 0.8)}"/>`;
  const face = path(0, 1, styles.top) + path(0, 0.82, styles.inner);
  const drawing = {
    star: `${path(7, 1, styles.edge)}<g class="${styles.face}">${face}</g>`,
    ring: path(3, 1.34),
  };
  drawings.set(size, drawing);
  return drawing;
}

function Look({ state, icon, size, change }: LookProps) {
  const box = { width: size, height: size, viewBox: `0 0 ${size} ${size}` };
  const { star, ring } = drawingOf(size);
  return (
    <>
      {state === 'current' && (
        <svg
          className={styles.ring}
          data-change={change}
          {...box}
          aria-hidden="true"
          dangerouslySetInnerHTML={{ __html: ring }}
        />
      )}
      <span className={styles.look} data-state={state} data-change={change}>
        <svg {...box} aria-hidden="true" dangerouslySetInnerHTML={{ __html: star }} />
        <span className={styles.icon}>{icon}</span>
      </span>
    </>
  );
}
