import { monthOf } from '../../core/engine/progress/figures';
import { xpOn } from '../../core/engine/progress/streak';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import styles from './study-calendar.module.css';

export function StudyCalendar() {
  const { t } = useI18n();
  const game = useAppStore((state) => state.game);
  const { today } = useGameSummary();
  const { empty, days } = monthOf(today);
  return (
    <section className={styles.card}>
      <h3>{t('profile.calendar')}</h3>
      <ol className={styles.month}>
        {days.map((day, i) => {
          const xp = xpOn(game, day);
          const state = xp > 0 ? 'active' : game.frozen.includes(day) ? 'frozen' : undefined;
          return (
            <li
              key={day}
              data-state={state}
              aria-current={day === today ? 'date' : undefined}
              title={xp > 0 ? `${xp} ${xpLabel()}` : undefined}
              style={i === 0 ? { gridColumnStart: empty + 1 } : undefined}
            >
              {i + 1}
            </li>
          );
        })}
      </ol>
    </section>
  );
}
