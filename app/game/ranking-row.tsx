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
  /** Stands in place of the numbers 1 to 3. */
  Podium: LucideIcon;
  /** Of the player; a league's and a tournament's rows have all of this. */
  row: { name: string; hero: string; outfit?: string | null; bot?: true; me?: true };
  /** Something else to know of the person. */
  note?: string;
  /** What they are ranked by. */
  children: ReactNode;
}

/** One row of an ordered list in a card. */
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
