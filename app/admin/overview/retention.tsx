import type { RetentionWeek } from '../../core/engine/admin-panel';
import { localMidnight } from '../../core/engine/days';
import { useI18n } from '../../core/text';
import { formatDate } from '../../ui/format';
import { WideTable } from '../../ui/wide-table';
import { Panel } from '../panel';
import styles from './retention.module.css';
import { share } from './share';

const marks = ['started', 'd1', 'w1', 'd7', 'd30'] as const;

export function Retention({ weeks }: { weeks: readonly RetentionWeek[] }) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <Panel title={t('admin.retention')} hint={t('admin.retentionHint')} flush wide>
      <WideTable label={t('admin.retention')} className={styles.table}>
        <thead>
          <tr>
            <th>{t('admin.retWeek')}</th>
            <th>{t('admin.retUsers')}</th>
            <th>{t('admin.retStarted')}</th>
            <th>D1</th>
            <th>{t('admin.retW1')}</th>
            <th>D7</th>
            <th>D30</th>
          </tr>
        </thead>
        <tbody>
          {weeks.map((row) => (
            <tr key={row.week}>
              <th scope="row">
                {formatDate(localMidnight(row.week), locale, { day: 'numeric', month: 'short' })}
              </th>
              <td>{row.n}</td>
              {marks.map((mark) => {
                const n = row[mark];
                return <td key={mark}>{n === null ? '—' : share(n, row.n)}</td>;
              })}
            </tr>
          ))}
        </tbody>
      </WideTable>
    </Panel>
  );
}
