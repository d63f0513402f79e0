import { isStandalone } from '../../core/device/bridge';
import { platformName } from '../../core/device/page-config';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import styles from './install-settings.module.css';

export function InstallSettings() {
  const { t } = useI18n();
  if (platformName() !== 'web' || isStandalone()) return null;
  return (
    <section className={styles.install}>
      <h2>{t('settings.install')}</h2>
      <p>{t('settings.installHint')}</p>
      <Button variant="secondary" block onClick={() => navigate('/install')}>
        {t('settings.install')}
      </Button>
    </section>
  );
}
