import { arenaRankFor } from '../../core/engine/game/arena';
import type { ArenaStatus } from '../../core/engine/game/arena-status';
import { useI18n } from '../../core/text';
import { NamedIcon } from '../../ui/art/icons';
import { starPath } from '../../ui/art/star';
import { formatNumber } from '../../ui/format';
import { ProgressBar } from '../../ui/progress-bar';
import styles from './rating-panel.module.css';

/** The learner's rating and rank, and how far the next rank is. */
export function RatingPanel({ status }: { status: ArenaStatus }) {
  const { t, L } = useI18n<'game'>();
  const { rating, wins, played } = status;
  const { rank, next, progress } = arenaRankFor(rating);
  const way = next
    ? t('arena.toNext', { n: next.min - rating, name: L(next.title) })
    : t('arena.maxRank');
  return (
    <section className={styles.panel} style={{ '--c': rank.color }}>
      <span className={styles.star}>
        <svg viewBox="0 0 72 72" aria-hidden="true">
          <path d={starPath(36, 36, 36, 0.8)} />
          <path d={starPath(36, 36, 30, 0.8)} />
        </svg>
        <NamedIcon name={rank.id === 'legend' ? 'trophy' : 'swords'} size={30} />
      </span>
      <div>
        <h2>{t('arena.rating')}</h2>
        <p className={styles.rating}>
          <b>{formatNumber(rating)}</b> {L(rank.title)}
        </p>
      </div>
      <div className={styles.way}>
        <ProgressBar thin color="course" value={progress} label={t('arena.rating')} />
        <p>
          {way}
          {`\u00a0· ${t('arena.record', { w: wins, n: played })}`}
        </p>
      </div>
    </section>
  );
}
