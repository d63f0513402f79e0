import type { EarningsRow } from '../../core/engine/studio/course-card';
import { useI18n } from '../../core/text';
import { formatDate, formatMoney } from '../../ui/format';
import page from '../../ui/page.module.css';
import styles from './money-table.module.css';

/** One row for everything that was credited or taken back. */
export function Ledger({ rows }: { rows: EarningsRow[] }) {
  const { t, locale } = useI18n<'studio'>();
  const source = ({ source, lessons, pct }: EarningsRow) => {
    const name = t(`studio.src.${source}`);
    if (source === 'pool') return `${name} · ${lessons} ${t('studio.lessonsShort')}`;
    return source === 'sale' ? `${name} · ${pct}%` : name;
  };
  return (
    <section className={page.section}>
      <h2 id="ledger">{t('studio.ledger')}</h2>
      {rows.length === 0 ? (
        <p className={styles.none}>{t('studio.noEarnings')}</p>
      ) : (
        <table className={styles.table} data-kind="ledger" aria-labelledby="ledger">
          <thead>
            <tr>
              <th>{t('studio.date')}</th>
              <th>{t('studio.course')}</th>
              <th>{t('studio.source')}</th>
              <th data-number>{t('studio.gross')}</th>
              <th data-number>{t('studio.yours')}</th>
            </tr>
          </thead>
          <tbody>
            {rows.map((row) => (
              <tr key={row.id}>
                <td data-cell="date">
                  {formatDate(row.at, locale, { day: 'numeric', month: 'short' })}
                </td>
                <th scope="row">{row.title}</th>
                <td data-cell="source">{source(row)}</td>
                <td data-number data-cell="gross">
                  {formatMoney(row.gross, locale)}
                </td>
                <td data-number data-cell="amount" data-debit={row.amount < 0 || undefined}>
                  {row.amount > 0 && '+'}
                  {formatMoney(row.amount, locale)}
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
    </section>
  );
}
