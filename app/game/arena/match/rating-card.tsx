import { ArrowRight } from 'lucide-react';
import { type ArenaRank, arenaRankFor } from '../../../core/engine/game/arena';
import type { ArenaOutcome } from '../../../core/engine/game/arena-match';
import { clamp } from '../../../core/engine/numbers';
import { useI18n } from '../../../core/text';
import { CountUp } from '../../../ui/count-up';
import { formatNumber } from '../../../ui/format';
import { RankLine } from '../rank-line';
import { RatingDelta } from '../rating-delta';
import styles from './rating-card.module.css';

interface RatingCardProps {
  outcome: ArenaOutcome;
  /** The rating moves once the scores stand. */
  moves: boolean;
  /** It has arrived: from here on a new rank is the learner's. */
  stands: boolean;
}

/** Where a rating stands between this rank and the next one. */
function shareOf(rating: number, rank: ArenaRank, next: ArenaRank | undefined): number {
  return next ? clamp((rating - rank.min) / (next.min - rank.min), 0, 1) : 1;
}

export function RatingCard({ outcome, moves, stands }: RatingCardProps) {
  const { t } = useI18n<'game'>();
  const { ratingBefore, ratingAfter, delta } = outcome;
  const shown = moves ? ratingAfter : ratingBefore;
  const { rank, next } = arenaRankFor(stands ? ratingAfter : ratingBefore);
  const before = shareOf(ratingBefore, rank, next);
  const now = shareOf(shown, rank, next);
  const isLoss = delta < 0;
  return (
    <section className={styles.card} style={{ '--rank': rank.color }}>
      <div className={styles.head}>
        <h2>{t('arena.result.rating')}</h2>
        <p>
          {formatNumber(ratingBefore)}
          <ArrowRight size={18} aria-hidden="true" />
          <CountUp from={ratingBefore} to={shown} duration={420} format={formatNumber} />{' '}
          <RatingDelta delta={delta} />
        </p>
      </div>
      <div
        key={rank.id}
        className={styles.bar}
        role="progressbar"
        aria-label={t('arena.rating')}
        aria-valuenow={Math.round(shareOf(ratingAfter, rank, next) * 100)}
      >
        <div
          className={styles.change}
          data-kind={isLoss ? 'lost' : stands ? 'own' : 'won'}
          style={{ transform: `translateX(${(Math.max(before, now) - 1) * 100}%)` }}
        />
        <div
          className={styles.own}
          style={{ transform: `translateX(${(Math.min(before, now) - 1) * 100}%)` }}
        />
      </div>
      <RankLine rating={stands ? ratingAfter : ratingBefore} />
    </section>
  );
}
