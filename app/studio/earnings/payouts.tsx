import type { StudioEarningsReport } from '../../core/engine/studio/course-card';
import { useI18n } from '../../core/text';
import { formatDate, formatMoney } from '../../ui/format';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import styles from './money-table.module.css';

export function Payouts({ payouts }: Pick<StudioEarningsReport, 'payouts'>) {
  const { t, locale } = useI18n<'studio'>();
  return (
    <section className={page.section}>
      <h2>{t('studio.payouts')}</h2>
      {payouts.length === 0 ? (
        <p className={styles.none}>{t('studio.noPayouts')}</p>
      ) : (
        <div className={page.card}>
          {payouts.map(({ id, at, note, amount }) => (
            <ListRow key={id} label={formatDate(at, locale)} hint={note || undefined}>
              <b>{formatMoney(amount, locale)}</b>
            </ListRow>
          ))}
        </div>
      )}
    </section>
  );
}
