import type { AdminEarningsReport } from '../../core/engine/studio/market';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { formatDate, formatMoney } from '../../ui/format';
import page from '../../ui/page.module.css';
import styles from './author-balances.module.css';

type Author = AdminEarningsReport['authors'][number];

interface AuthorBalancesProps {
  authors: readonly Author[];
  onPay: (author: Author) => void;
}

/** How much the platform owes each author, and where to send it. */
export function AuthorBalances({ authors, onPay }: AuthorBalancesProps) {
  const { t, locale } = useI18n<'staff' | 'studio'>();
  const money = (sum: number) => formatMoney(sum, locale);
  return (
    <section className={page.section}>
      <h2 id="balances">{t('astudio.authors')}</h2>
      {authors.length === 0 ? (
        <p>{t('astudio.noAuthors')}</p>
      ) : (
        <table className={styles.table} aria-labelledby="balances">
          <thead>
            <tr>
              <th>{t('astudio.author')}</th>
              <th data-cell="info">{t('astudio.info')}</th>
              <th data-cell="earned">{t('astudio.earned')}</th>
              <th data-cell="paid">{t('astudio.paid')}</th>
              <th data-cell="balance">{t('astudio.balance')}</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {authors.map((author) => {
              const { id, name, school, lastPayout, payoutInfo, tax, earned, paid, balance } =
                author;
              return (
                <tr key={id}>
                  <th scope="row">
                    {name}
                    {school && <small>{school}</small>}
                    {lastPayout && (
                      <small>
                        {t('astudio.lastPayout')}:{' '}
                        {formatDate(lastPayout, locale, { day: 'numeric', month: 'short' })}
                      </small>
                    )}
                  </th>
                  <td data-cell="info" data-missing={!payoutInfo}>
                    <p>{payoutInfo || t('astudio.noInfo')}</p>
                    {tax && <Chip>{t(`author.tax_${tax}`)}</Chip>}
                  </td>
                  <td data-cell="earned">{money(earned)}</td>
                  <td data-cell="paid">{money(paid)}</td>
                  <td data-cell="balance" data-sign={Math.sign(balance)}>
                    {money(balance)}
                  </td>
                  <td data-cell="pay">
                    <Button
                      size="sm"
                      aria-label={`${t('astudio.payNow')}: ${name}`}
                      disabled={balance <= 0}
                      onClick={() => onPay(author)}
                    >
                      {t('astudio.payNow')}
                    </Button>
                  </td>
                </tr>
              );
            })}
          </tbody>
        </table>
      )}
    </section>
  );
}
