import type { LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { firstName } from '../core/engine/account/names';
import { useI18n } from '../core/text';
import { Hero } from '../ui/art/hero';
import spoken from '../ui/spoken.module.css';
import { BotBadge } from './bot-badge';
import styles from './ranking-row.module.css';

interface RankingRowProps {
  place: number;
  /** The icon that replaces the numbers 1 to 3. */
  Podium: LucideIcon;
  /** What the rows of leagues and tournaments have in common. */
  row: { name: string; hero: string; outfit?: string | null; bot?: true; me?: true };
  /** Small text beside the name. */
  note?: string;
  /** The score or XP that decides the place. */
  children: ReactNode;
}

/** One player's row in a league or tournament. */
export function RankingRow({ place, Podium, row, note, children }: RankingRowProps) {
  const { t } = useI18n<'game'>();
  const { name, hero, outfit, bot, me } = row;
  return (
    <li className={styles.row} data-place={place} data-me={me}>
      <span className={styles.place}>
        {place <= 3 && <Podium size={24} aria-hidden="true" />}
        <span className={place <= 3 ? spoken.only : undefined}>{place}</span>
      </span>
      <Hero id={hero} outfit={outfit} size={40} label="" still />
      <span className={styles.who}>
        <b>{me ? `${firstName(name)} (${t('league.you')})` : name}</b>
        {bot && <BotBadge />}
        {note && <small>{note}</small>}
      </span>
      <span className={styles.value}>{children}</span>
    </li>
  );
}
