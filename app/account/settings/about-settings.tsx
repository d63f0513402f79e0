import { ExternalLink } from 'lucide-react';
import { apiBase } from '../../core/device/page-config';
import { legalDocs } from '../../core/engine/account/legal-docs';
import { useI18n } from '../../core/text';
import { legalDocUrl } from '../../ui/legal-link';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import { useSupportAddress } from '../../ui/support-address';
import styles from './about-settings.module.css';

export function AboutSettings() {
  const { t, locale } = useI18n();
  const support = useSupportAddress();
  const server = apiBase();
  return (
    <section className={page.section}>
      <h2>{t('settings.about')}</h2>
      <div className={page.card}>
        {legalDocs.map((doc) => (
          <ListRow key={doc} address={legalDocUrl(doc, locale)} label={t(`legal.doc.${doc}`)}>
            <ExternalLink size={20} aria-hidden="true" />
          </ListRow>
        ))}
        {support && (
          <ListRow address={support} label={t('settings.support')}>
            <ExternalLink size={20} aria-hidden="true" />
          </ListRow>
        )}
        <ListRow label={t('settings.server')}>
          <span className={styles.server}>
            {server === null ? t('settings.serverDemo') : server || location.host}
          </span>
        </ListRow>
      </div>
    </section>
  );
}
