import { isInstalledApp } from '../../core/device/bridge';
import { forgetsOnClose } from '../../core/device/storage';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import styles from './guest-banner.module.css';

/**
 * Safari and all browsers on iPhones delete a site's data after a week without a visit, unless the
 * app is on the home screen.
 */
const forgetsInAWeek = () => navigator.vendor.startsWith('Apple') && !isInstalledApp();

/** Says when progress may get lost, and what saves it. */
export function GuestBanner() {
  const { t } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const waits = useAppStore((state) => state.pending.length > 0 && !state.online);
  const forgets = forgetsOnClose();

  if (profile?.local && !profile.phone) {
    const danger = forgetsInAWeek() ? 'guest.bannerWeek' : 'guest.banner';
    return (
      <a className={styles.banner} href="#/auth/register">
        {t(forgets ? 'guest.bannerForgets' : danger)} <b>{t('guest.bannerCta')}</b>
      </a>
    );
  }
  if (!forgets || !(waits || profile?.local)) return null;
  return (
    <p className={styles.banner} role="alert">
      {t(waits ? 'guest.waitsForgets' : 'guest.bannerForgets')}
    </p>
  );
}
