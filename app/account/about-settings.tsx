import { ExternalLink } from 'lucide-react';
import { legalDocs } from '../core/engine/legal-docs';
import { apiBase } from '../core/page-config';
import { useI18n } from '../core/text';
import { legalDocUrl } from '../ui/legal-link';
import styles from './about-settings.module.css';
import page from './page.module.css';
import { SettingsRow } from './settings-row';
import { useSupportAddress } from './support-address';

export function AboutSettings() {
  const { t, locale } = useI18n();
  const support = useSupportAddress();
  const server = apiBase();
  return (
    <section className={page.section}>
      <h2>{t('settings.about')}</h2>
      <div className={page.card}>
        {legalDocs.map((doc) => (
          <SettingsRow key={doc} address={legalDocUrl(doc, locale)} label={t(`legal.doc.${doc}`)}>
            <ExternalLink size={20} aria-hidden="true" />
          </SettingsRow>
        ))}
        {support && (
          <SettingsRow address={support} label={t('settings.support')}>
            <ExternalLink size={20} aria-hidden="true" />
          </SettingsRow>
        )}
        <SettingsRow label={t('settings.server')}>
          <span className={styles.server}>
            {server === null ? t('settings.serverDemo') : server || location.host}
          </span>
        </SettingsRow>
      </div>
    </section>
  );
}
