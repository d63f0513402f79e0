import { ArrowDown, ArrowUp, Crown } from 'lucide-react';
import { Fragment } from 'react';
import type { LeagueBoard } from '../../core/engine/calls';
import { leagueConfig } from '../../core/engine/game/league';
import { useI18n, xpLabel } from '../../core/text';
import { formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { RankingRow } from '../ranking-row';
import styles from './league-table.module.css';

const { promote, demote, minGroupForDemotion } = leagueConfig;

export function LeagueTable({ board }: { board: LeagueBoard }) {
  const { t } = useI18n<'game'>();
  const { scope, tier, rows } = board;
  const isLeague = scope === 'league';
  const falls = isLeague && tier > 0 && rows.length >= minGroupForDemotion;
  return (
    <ol className={`${page.card} ${styles.table}`}>
      {rows.map((row, i) => (
        <Fragment key={row.id}>
          {isLeague && i === 0 && (
            <li className={styles.zone} data-zone="up">
              <ArrowUp size={20} aria-hidden="true" />
              {t('league.promote')}
            </li>
          )}
          {isLeague && i === promote && <li className={styles.end} aria-hidden="true" />}
          {falls && i === rows.length - demote && (
            <li className={styles.zone} data-zone="down">
              <ArrowDown size={20} aria-hidden="true" />
              {t('league.demote')}
            </li>
          )}
          <RankingRow
            place={i + 1}
            Podium={Crown}
            row={row}
            // In a class everybody is a school's pupil: the badge would say nothing.
            note={row.school && scope !== 'class' ? t('league.schoolBadge') : undefined}
          >
            {formatNumber(row.xp)} {xpLabel()}
          </RankingRow>
        </Fragment>
      ))}
    </ol>
  );
}
