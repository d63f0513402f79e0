import type { DayKey } from '../core/engine/days';
import styles from './day-bars.module.css';

interface DayBarsProps {
  days: readonly { day: DayKey; n: number }[];
  color: 'turq' | 'gold';
  /** What is counted, unless the title above says it. */
  unit?: string;
  /** What screen readers say when all days are 0. */
  none?: string;
  /** The smallest height of a bar, in per cent, so that days with 0 stay visible. */
  minHeight: number;
}

export function DayBars({ days, color, unit, none = '0', minHeight }: DayBarsProps) {
  const top = Math.max(1, ...days.map(({ n }) => n));
  const active = days.filter(({ n }) => n > 0);
  const spoken = active.map(({ day, n }) => `${day.slice(5)}: ${n}`).join(', ');
  return (
    <div className={styles.chart} data-color={color} role="img" aria-label={spoken || none}>
      {days.map(({ day, n }, i) => (
        // Keyed by index: with new data the same bars grow or shrink instead of being replaced.
        <span key={i} title={[`${day}: ${n}`, unit].filter(Boolean).join(' ')}>
          <i
            data-empty={n === 0}
            style={{ transform: `translateY(${100 - Math.max(minHeight, (n / top) * 100)}%)` }}
          />
        </span>
      ))}
    </div>
  );
}
