import { adminUserPath } from '../../core/admin-sections';
import type { UserProtection } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { phoneInputMask } from '../../ui/format';
import { ProtectionReasons } from '../protection-reasons';
import styles from './user-protection.module.css';

interface UserProtectionFactsProps {
  facts: UserProtection;
  hasPhone: boolean;
}

/** What the abuse protection knows about the account, such as others on the same device. */
export function UserProtectionFacts({ facts, hasPhone }: UserProtectionFactsProps) {
  const { t } = useI18n<'staff'>();
  const { phoneVerified, devices, networks, vpn, countries, invites, invitedBy, linked } = facts;
  return (
    <section className={styles.facts}>
      <h3>{t('fraud.cardTitle')}</h3>
      <div className={styles.chips}>
        {hasPhone && (
          <Chip tone={phoneVerified ? 'ok' : 'plain'}>
            {t(phoneVerified ? 'fraud.verified' : 'fraud.notVerified')}
          </Chip>
        )}
        <Chip>{t('fraud.devices', { n: devices })}</Chip>
        <Chip>{t('fraud.networks', { n: networks })}</Chip>
        {vpn && <Chip tone="gold">VPN</Chip>}
        {countries.length > 0 && <Chip>{countries.join(', ')}</Chip>}
        {invites.rewarded + invites.flagged > 0 && (
          <Chip>{t('fraud.invites', { r: invites.rewarded, f: invites.flagged })}</Chip>
        )}
      </div>
      {invitedBy && (
        <>
          <p>
            {t('fraud.invitedBy')} <b>{invitedBy.name}</b>
            {` · ${t(`fraud.st_${invitedBy.status}`)}`}
          </p>
          <ProtectionReasons reasons={invitedBy.reasons} />
        </>
      )}
      {linked.length > 0 && (
        <>
          <p className={styles.linked}>{t('fraud.linked', { n: linked.length })}</p>
          <div className={styles.chips}>
            {linked.map(({ id, name, phone, blocked, sameDevice }) => (
              <a
                key={id}
                className={styles.account}
                href={`#${adminUserPath(id)}`}
                data-blocked={blocked}
              >
                {[name, phone && phoneInputMask(phone), sameDevice && t('fraud.sameDeviceShort')]
                  .filter(Boolean)
                  .join(' · ')}
              </a>
            ))}
          </div>
        </>
      )}
    </section>
  );
}
