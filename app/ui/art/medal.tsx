import type { Achievement } from '../../core/engine/progress/achievements';
import { useI18n } from '../../core/text';
import spoken from '../spoken.module.css';
import { NamedIcon } from './icons';
import styles from './medal.module.css';
import { starPath } from './star';

export const metals = {
  1: { top: '#C9824A', foot: '#8E5226', ink: '#FFFFFF', edge: '#6E3D1C', line: '#EBB48C' },
  2: { top: '#DCE3EE', foot: '#8E9AB0', ink: '#1B2140', edge: '#6F7A92', line: '#FFFFFF' },
  3: { top: '#FFD873', foot: '#E9A62B', ink: '#0A0F2A', edge: '#B97F17', line: '#FFF0B8' },
};

const colorsOf = (tier: Achievement['tier']) => {
  const { top, foot, ink } = metals[tier];
  return { '--medal-top': top, '--medal-foot': foot, '--medal-ink': ink };
};

type MedalProps = Pick<Achievement, 'icon' | 'tier'> & {
  /** Still to be earned. */
  locked?: boolean;
  iconSize?: number;
};

export function Medal({ icon, tier, locked, iconSize = 24 }: MedalProps) {
  const { t } = useI18n();
  return (
    <span className={styles.medal} data-locked={locked || undefined} style={colorsOf(tier)}>
      <NamedIcon name={icon} size={iconSize} />
      {locked && <span className={spoken.only}>{t('profile.notEarned')}: </span>}
    </span>
  );
}

/** A medal on a ribbon, as wide as its container. */
export function RibbonMedal({ icon, tier }: Pick<Achievement, 'icon' | 'tier'>) {
  const { edge, line } = metals[tier];
  return (
    <span className={styles.ribbonMedal} style={colorsOf(tier)}>
      <svg viewBox="0 0 100 128" aria-hidden="true">
        <path d="M22 92L16 122L30 115L40 127L47 96Z" fill="var(--turq-deep)" />
        <path d="M78 92L84 122L70 115L60 127L53 96Z" fill="var(--turq)" />
        <circle cx="50" cy="56" r="50" fill={edge} />
      </svg>
      <span className={styles.face}>
        <svg viewBox="0 0 100 100" aria-hidden="true">
          <path d={starPath(50, 50, 43, 0.8)} fill="none" stroke={line} stroke-width="1.8" />
        </svg>
        <NamedIcon name={icon} />
      </span>
    </span>
  );
}
