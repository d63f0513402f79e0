import type { Achievement } from '../../core/engine/progress/achievements';
import { NamedIcon } from './icons';
import styles from './medal.module.css';

const metals = {
  1: { top: '#C9824A', foot: '#8E5226', ink: '#FFFFFF' },
  2: { top: '#DCE3EE', foot: '#8E9AB0', ink: '#1B2140' },
  3: { top: '#FFD873', foot: '#E9A62B', ink: '#0A0F2A' },
};

type MedalProps = Pick<Achievement, 'icon' | 'tier'> & {
  /** Still to be earned. */
  locked?: boolean;
  iconSize?: number;
};

export function Medal({ icon, tier, locked, iconSize = 24 }: MedalProps) {
  const { top, foot, ink } = metals[tier];
  return (
    <span
      className={styles.medal}
      data-locked={locked || undefined}
      style={{ '--medal-top': top, '--medal-foot': foot, '--medal-ink': ink }}
    >
      <NamedIcon name={icon} size={iconSize} />
    </span>
  );
}
