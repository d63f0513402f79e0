import { ArrowRight } from 'lucide-react';
import { arenaRankFor, rankProgress } from '../../../core/engine/game/arena';
import type { ArenaOutcome } from '../../../core/engine/game/arena-match';
import { useI18n } from '../../../core/text';
import { CountUp } from '../../../ui/count-up';
import { formatNumber } from '../../../ui/format';
import { RatingDelta } from '../rating-delta';
import styles from './rating-card.module.css';

interface RatingCardProps {
  outcome: ArenaOutcome;
  /** The scores have stopped counting up, and the rating begins to move. */
  moves: boolean;
  /** The rating has reached its new value. Only now a new rank is shown. */
  stands: boolean;
}

export function RatingCard({ outcome, moves, stands }: RatingCardProps) {
  const { t, L } = useI18n<'game'>();
  const { ratingBefore, ratingAfter, delta } = outcome;
  const shown = moves ? ratingAfter : ratingBefore;
  const rating = stands ? ratingAfter : ratingBefore;
  const { rank, next } = arenaRankFor(rating);
  const before = rankProgress(ratingBefore, rank, next);
  const now = rankProgress(shown, rank, next);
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
        aria-valuenow={Math.round(rankProgress(ratingAfter, rank, next) * 100)}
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
      <p>
        {L(rank.title)}
        {next && `\u00a0· ${t('arena.toNext', { n: next.min - rating, name: L(next.title) })}`}
      </p>
    </section>
  );
}
