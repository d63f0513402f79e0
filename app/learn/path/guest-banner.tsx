import { forgetsOnClose } from '../../core/device/storage';
import { useI18n } from '../../core/text';
import styles from './guest-banner.module.css';

export function GuestBanner() {
  const { t } = useI18n();
  return (
    <a className={styles.banner} href="#/auth/register">
      {t(forgetsOnClose() ? 'guest.bannerForgets' : 'guest.banner')} <b>{t('guest.bannerCta')}</b>
    </a>
  );
}
