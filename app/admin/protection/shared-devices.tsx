import { Link, Smartphone } from 'lucide-react';
import { adminUserPath } from '../../core/admin-sections';
import type { SharedDevice } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { EmptyState } from '../../ui/empty-state';
import { formatMoment, phoneInputMask } from '../../ui/format';
import { PageWait, type usePageData } from '../../ui/page-data';
import styles from './shared-devices.module.css';

export function SharedDevices({
  data,
  ...fetching
}: ReturnType<typeof usePageData<{ items: SharedDevice[] }>>) {
  const { t, locale } = useI18n<'staff'>();
  if (!data) return <PageWait {...fetching} />;
  if (data.items.length === 0) return <EmptyState title={t('fraud.noDevices')} hero="irbis" />;
  return data.items.map(({ device, n, vpn, lastAt, users }) => (
    <article key={device} className={styles.device}>
      <header>
        <Smartphone size={20} aria-hidden="true" />
        <h2>{t('fraud.accountsOnDevice', { n })}</h2>
        {vpn && <Chip tone="gold">VPN</Chip>}
        <time>{formatMoment(lastAt, locale)}</time>
      </header>
      <div className={styles.accounts}>
        {users.map(({ id, name, phone, blocked }) => (
          <a
            key={id}
            className={styles.account}
            href={`#${adminUserPath(id)}`}
            data-blocked={blocked}
          >
            {[name, phone && phoneInputMask(phone)].filter(Boolean).join(' · ')}
            <Link size={14} aria-hidden="true" />
          </a>
        ))}
      </div>
    </article>
  ));
}
