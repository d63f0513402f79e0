import type { CSSProperties, ReactNode } from 'react';
import type { DayKey } from '../core/engine/days';
import { freezeItem } from '../core/engine/progress/shop';
import { xpOn } from '../core/engine/progress/streak';
import { useAppStore } from '../core/store';
import { useI18n, xpLabel } from '../core/text';
import spoken from './spoken.module.css';

interface StudyDayProps {
  day: DayKey;
  today: DayKey;
  /** Drawn in place of the number on a day that a freeze has saved. */
  frozenSign?: ReactNode;
  style?: CSSProperties | undefined;
}

/** A day in a list of days. The list colours it by its state, which is also said in words. */
export function StudyDay({ day, today, frozenSign, style }: StudyDayProps) {
  const { L } = useI18n();
  const xp = useAppStore(({ game }) => xpOn(game, day));
  const isFrozen = useAppStore(({ game }) => game.frozen.includes(day));
  const state = xp > 0 ? 'active' : isFrozen ? 'frozen' : undefined;
  const words = [xp > 0 && `${xp} ${xpLabel()}`, isFrozen && L(freezeItem.title)]
    .filter(Boolean)
    .join(' · ');
  const number = Number(day.slice(8));
  const sign = isFrozen && frozenSign;
  return (
    <li
      data-state={state}
      aria-current={day === today ? 'date' : undefined}
      title={words || undefined}
      style={style}
    >
      {sign || number}
      {words && (
        <span className={spoken.only}>
          {sign && number}: {words}
        </span>
      )}
    </li>
  );
}
