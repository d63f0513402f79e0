import { TriangleAlert } from 'lucide-react';
import type { ReferralCaseList } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import styles from './missing-checks.module.css';

/** Warns if the server can't send SMS or doesn't check for VPNs. */
export function MissingChecks({ sms, vpnCheck }: Pick<ReferralCaseList, 'sms' | 'vpnCheck'>) {
  const { t } = useI18n<'staff'>();
  if (sms && vpnCheck) return null;
  return (
    <div className={styles.notice}>
      <TriangleAlert size={20} aria-hidden="true" />
      <div>
        {!sms && (
          <p>
            <b>{t('fraud.noSms')}</b> {t('fraud.noSmsText')}
          </p>
        )}
        {!vpnCheck && (
          <p>
            <b>{t('fraud.noVpn')}</b> {t('fraud.noVpnText')}
          </p>
        )}
      </div>
    </div>
  );
}
