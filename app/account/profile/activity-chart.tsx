import { useMemo } from 'react';
import { recentDays } from '../../core/engine/progress/figures';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import { DayChart } from '../../ui/day-chart';
import styles from './activity-chart.module.css';

export function ActivityChart() {
  const { t } = useI18n();
  const game = useAppStore((state) => state.game);
  const { today } = useGameSummary();
  const days = useMemo(
    () => recentDays(game, today).map(({ day, xp }) => ({ day, n: xp })),
    [game, today],
  );
  return (
    <section className={styles.card}>
      <h3>{t('profile.last14')}</h3>
      <DayChart label={t('profile.last14')} days={days} today={today} unit={xpLabel()} />
    </section>
  );
}
