import { Flame, Snowflake } from 'lucide-react';
import type { WeekNode } from '../../core/engine/progress/quests';
import { freezeItem } from '../../core/engine/progress/shop';
import { xpOn } from '../../core/engine/progress/streak';
import { useAppStore } from '../../core/store';
import { useI18n, xpLabel } from '../../core/text';
import { shortWeekdays } from '../../ui/format';
import spoken from '../../ui/spoken.module.css';
import styles from './week-days.module.css';

/** Monday first. Each bar shows the day's XP relative to the best day. */
export function WeekDays({ nodes }: { nodes: readonly WeekNode[] }) {
  const { L, locale } = useI18n<'game'>();
  const game = useAppStore((state) => state.game);
  const best = Math.max(1, ...nodes.map(({ day }) => xpOn(game, day)));
  return (
    <ol className={styles.days}>
      {nodes.map(({ day, on, frozen, today, future }, i) => {
        const xp = xpOn(game, day);
        const words = on ? `${xp} ${xpLabel()}` : frozen ? L(freezeItem.title) : undefined;
        return (
          <li
            key={day}
            data-state={on ? 'on' : frozen ? 'frozen' : future ? 'future' : undefined}
            aria-current={today ? 'date' : undefined}
            title={words}
          >
            {shortWeekdays[locale][i]}
            {words && <span className={spoken.only}>: {words}</span>}
            <span className={styles.dot}>
              {on ? (
                <Flame size={18} fill="currentColor" aria-hidden="true" />
              ) : (
                frozen && <Snowflake size={18} aria-hidden="true" />
              )}
            </span>
            <span className={styles.bar}>
              <i style={{ height: `${Math.round((xp / best) * 100)}%` }} />
            </span>
          </li>
        );
      })}
    </ol>
  );
}
