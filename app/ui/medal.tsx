import { NamedIcon } from './icons';
import styles from './medal.module.css';

type MedalProps = {
  icon: string;
  /** Bronze, silver, gold. */
  tier: 1 | 2 | 3;
  iconSize?: number;
  /** Not earned yet. */
  locked?: boolean;
};

export function Medal({ icon, tier, iconSize = 24, locked }: MedalProps) {
  return (
    <span className={styles.medal} data-tier={locked ? undefined : tier}>
      <NamedIcon name={icon} size={iconSize} />
    </span>
  );
}
