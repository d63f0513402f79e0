import { useLayoutEffect, useMemo, useRef } from 'react';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import styles from './activity-chart.module.css';
import { recentDays } from './profile-facts';

const smallestScale = 10;
const smallestBar = 4;

export function ActivityChart() {
  const { t } = useI18n();
  const game = useAppStore((state) => state.game);
  const { today } = useGameSummary();
  const days = useMemo(() => recentDays(game, today), [game, today]);
  const scale = Math.max(smallestScale, ...days.map(({ xp }) => xp));
  const chart = useRef<HTMLDivElement>(null);

  // Where the numbers are too wide for all 14 days, the latest ones are in view, and the keyboard
  // can scroll to the others.
  useLayoutEffect(() => {
    const element = chart.current!;
    element.scrollTo(element.scrollWidth, 0);
    element.tabIndex = element.scrollWidth > element.clientWidth ? 0 : -1;
  }, [days]);

  return (
    <section className={styles.card}>
      <h3>{t('profile.last14')}</h3>
      <div
        ref={chart}
        className={styles.chart}
        role="img"
        aria-label={t('profile.last14')}
        style={{ '--digits': String(scale).length }}
      >
        {days.map(({ day, xp }) => (
          <div key={day} title={`${day}: ${xp} ${xpLabel()}`}>
            <span className={styles.bar}>
              {xp > 0 && <b>{xp}</b>}
              <i
                data-state={day === today ? 'today' : xp > 0 ? 'active' : undefined}
                style={{ height: `${Math.max(smallestBar, (xp / scale) * 100)}%` }}
              />
            </span>
            {Number(day.slice(8))}
          </div>
        ))}
      </div>
    </section>
  );
}
