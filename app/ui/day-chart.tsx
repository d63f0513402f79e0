import { useLayoutEffect, useRef } from 'react';
import type { DayKey } from '../core/engine/days';
import styles from './day-chart.module.css';

const smallestScale = 10;
const smallestBar = 4;

interface DayChartProps {
  label: string;
  /** Oldest first. Pass the same array until the data changes: a new one scrolls to its end. */
  days: readonly { day: DayKey; n: number }[];
  today: DayKey;
  /** What is counted. */
  unit: string;
}

export function DayChart({ label, days, today, unit }: DayChartProps) {
  const scale = Math.max(smallestScale, ...days.map(({ n }) => n));
  const chart = useRef<HTMLDivElement>(null);

  // Where large text leaves no room for all days, the latest ones are in view, and the keyboard can
  // scroll to the others.
  useLayoutEffect(() => {
    const element = chart.current!;
    element.scrollTo(element.scrollWidth, 0);
    element.tabIndex = element.scrollWidth > element.clientWidth ? 0 : -1;
  }, [days]);

  return (
    <div
      ref={chart}
      className={styles.chart}
      role="img"
      aria-label={label}
      data-wide={scale > 99 || undefined}
    >
      {days.map(({ day, n }) => (
        <div key={day} title={`${day}: ${n} ${unit}`}>
          <span className={styles.bar}>
            {n > 0 && <b data-main={n === scale || day === today || undefined}>{n}</b>}
            <i
              data-state={day === today ? 'today' : n > 0 ? 'active' : undefined}
              style={{ height: `${Math.max(smallestBar, (n / scale) * 100)}%` }}
            />
          </span>
          {Number(day.slice(8))}
        </div>
      ))}
    </div>
  );
}
