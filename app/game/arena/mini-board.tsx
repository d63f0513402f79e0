import type { RankedRow } from '../../core/engine/game/arena-status';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { formatNumber } from '../../ui/format';
import { BotBadge } from '../bot-badge';
import styles from './mini-board.module.css';

const mostRows = 3;

export function MiniBoard({ rows }: { rows: readonly RankedRow[] }) {
  const { t } = useI18n<'game'>();
  if (rows.length === 0) return null;
  return (
    <ol className={styles.board} aria-label={t('arena.tourney.top')}>
      {rows.slice(0, mostRows).map(({ id, place, hero, outfit, name, bot, me, score }) => (
        <li key={id} data-me={me}>
          <span>{place}</span>
          <Hero id={hero} outfit={outfit} size={26} label="" still />
          <b>{name}</b>
          {bot && <BotBadge />}
          <span className={styles.score}>{formatNumber(score)}</span>
        </li>
      ))}
    </ol>
  );
}
