import { arenaRankFor } from '../../core/engine/game/arena';
import { useI18n } from '../../core/text';

/** The rank and what is missing to the next one. */
export function RankLine({ rating }: { rating: number }) {
  const { t, L } = useI18n<'game'>();
  const { rank, next } = arenaRankFor(rating);
  return (
    <p>
      {L(rank.title)}
      {next && `\u00a0· ${t('arena.toNext', { n: next.min - rating, name: L(next.title) })}`}
    </p>
  );
}
