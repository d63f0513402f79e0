import { call } from '../../core/api/call';
import type { PaymentEntry } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { EmptyState } from '../../ui/empty-state';
import { formatMoment, formatMoney, phoneInputMask } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import styles from './payments-section.module.css';

const providerNames = new Map([
  ['click', 'Click'],
  ['payme', 'Payme'],
]);

const toneOf = (status: PaymentEntry['status']) =>
  status === 'paid' ? 'ok' : status === 'cancelled' ? 'bad' : 'plain';

/** Pupils have a login instead of a phone number. */
const contactText = (contact: string) =>
  contact.startsWith('+') ? phoneInputMask(contact) : contact;

/** A read-only list of payments, including unpaid ones. */
export function PaymentsSection() {
  const { t, locale } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData('admin-payments', () =>
    call('GET /api/admin/payments', { query: { page: 0 } }),
  );
  if (!data) return <PageWait {...fetching} />;
  if (data.items.length === 0) return <EmptyState title={t('admin.payments')} />;
  return (
    <table className={styles.table} aria-label={t('admin.payments')}>
      <thead>
        <tr>
          <th data-cell="date">{t('admin.date')}</th>
          <th>{t('admin.user')}</th>
          <th data-cell="provider">{t('admin.provider')}</th>
          <th data-cell="amount">{t('admin.amount')}</th>
          <th data-cell="status">{t('admin.status')}</th>
        </tr>
      </thead>
      <tbody>
        {data.items.map(({ id, createdAt, userName, userPhone, provider, amount, status }) => (
          <tr key={id}>
            <td data-cell="date">{formatMoment(createdAt, locale)}</td>
            <th scope="row">
              {userName || '—'}
              {userPhone && <small>{contactText(userPhone)}</small>}
            </th>
            <td data-cell="provider">{providerNames.get(provider) ?? provider}</td>
            <td data-cell="amount">{formatMoney(amount, locale)}</td>
            <td data-cell="status">
              <Chip tone={toneOf(status)}>{t(`admin.st_${status}`)}</Chip>
            </td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}
