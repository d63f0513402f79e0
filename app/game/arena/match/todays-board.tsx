import { Trophy } from 'lucide-react';
import type { RankedRow } from '../../../core/engine/game/arena-status';
import { useFetched } from '../../../core/fetched';
import { formatNumber } from '../../../ui/format';
import page from '../../../ui/page.module.css';
import { RankingRow } from '../../ranking-row';
import { loadBoard } from '../arena-side';
import styles from './todays-board.module.css';

const mostRows = 6;

/** The day's best, and the learner below them. Without a network it is left out. */
export function TodaysBoard({ course }: { course: string }) {
  const { data } = useFetched(course, () => loadBoard(course));
  if (!data) return null;
  const { rows, me } = data;
  const isBelow = me !== null && me.place > mostRows;
  return (
    <ol className={`${page.card} ${styles.board}`}>
      {rows.slice(0, isBelow ? mostRows - 1 : mostRows).map(toRow)}
      {isBelow && (
        <li className={styles.gap} aria-hidden="true">
          ⋯
        </li>
      )}
      {isBelow && toRow(me)}
    </ol>
  );
}

const toRow = (row: RankedRow) => (
  <RankingRow key={row.id} place={row.place} Podium={Trophy} row={row}>
    {formatNumber(row.score)}
  </RankingRow>
);
