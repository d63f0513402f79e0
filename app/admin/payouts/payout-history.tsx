import type { AdminEarningsReport } from '../../core/engine/studio/market';
import { useI18n } from '../../core/text';
import { formatDate, formatMoney } from '../../ui/format';
import page from '../../ui/page.module.css';
import styles from './payout-history.module.css';

export function PayoutHistory({ payouts }: Pick<AdminEarningsReport, 'payouts'>) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <section className={page.section}>
      <h2 id="payouts">{t('astudio.history')}</h2>
      {payouts.length === 0 ? (
        <p>{t('astudio.noPayouts')}</p>
      ) : (
        <table className={styles.table} aria-labelledby="payouts">
          <thead>
            <tr>
              <th data-cell="date">{t('admin.date')}</th>
              <th>{t('astudio.author')}</th>
              <th data-cell="note">{t('astudio.payNote')}</th>
              <th data-cell="amount">{t('astudio.amount')}</th>
            </tr>
          </thead>
          <tbody>
            {payouts.map(({ id, at, name, note, amount }) => (
              <tr key={id}>
                <td data-cell="date">
                  {formatDate(at, locale, { day: 'numeric', month: 'short', year: 'numeric' })}
                </td>
                <th scope="row">{name}</th>
                <td data-cell="note">{note}</td>
                <td data-cell="amount">{formatMoney(amount, locale)}</td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
    </section>
  );
}
