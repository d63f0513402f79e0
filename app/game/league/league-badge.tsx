import { leagueTiers } from '../../core/engine/game/league';
import { clamp } from '../../core/engine/numbers';
import { starPath } from '../../ui/art/star';
import styles from './league-badge.module.css';

interface LeagueBadgeProps {
  tier: number;
  size?: number;
  dim?: boolean;
}

export function LeagueBadge({ tier, size = 56, dim }: LeagueBadgeProps) {
  const { id, color } = leagueTiers[clamp(tier, 0, leagueTiers.length - 1)]!;
  return (
    <svg
      className={styles.badge}
      viewBox="0 0 60 60"
      width={size}
      height={size}
      role="img"
      aria-label={id}
      lang="en"
      data-dim={dim || undefined}
    >
      <path d={starPath(30, 33, 26, 0.78)} fill="#000" fillOpacity={0.25} />
      <path d={starPath(30, 30, 26, 0.78)} fill={color} />
      <path d={starPath(30, 30, 18, 0.78)} fill="#fff" fillOpacity={0.22} />
      <text x="30" y="36" textAnchor="middle">
        {tier + 1}
      </text>
    </svg>
  );
}
