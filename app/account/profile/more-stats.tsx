import { Clock, Trophy } from 'lucide-react';
import { leagueTiers } from '../../core/engine/game/league';
import { studyTime } from '../../core/engine/progress/figures';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { FigureTile, TileGrid } from '../../ui/figure-tile';
import { FoldOut } from '../../ui/fold-out';
import { formatNumber } from '../../ui/format';
import { ActivityChart } from './activity-chart';
import styles from './more-stats.module.css';
import { StudyCalendar } from './study-calendar';

export function MoreStats() {
  const { t } = useI18n();
  return (
    <FoldOut title={t('profile.moreStats')}>
      <Figures />
      <ActivityChart />
      <StudyCalendar />
    </FoldOut>
  );
}

function Figures() {
  const { t } = useI18n();
  const seconds = useAppStore((state) => state.game.stats.seconds);
  const { weekXp } = useGameSummary();
  const { hours, minutes } = studyTime(seconds);
  return (
    <TileGrid>
      <FigureTile
        icon={<Trophy size={24} stroke={leagueTiers[0]!.color} aria-hidden="true" />}
        label={t('league.week')}
      >
        {formatNumber(weekXp)}
      </FigureTile>
      <FigureTile icon={<Clock size={24} aria-hidden="true" />} label={t('profile.time')}>
        {hours > 0 && (
          <span className={styles.amount}>
            {hours} <small>{t('common.hours')}</small>
          </span>
        )}{' '}
        {(minutes > 0 || hours === 0) && (
          <span className={styles.amount}>
            {minutes} <small>{t('common.min')}</small>
          </span>
        )}
      </FigureTile>
    </TileGrid>
  );
}
