import { X } from 'lucide-react';
import { useState } from 'react';
import {
  installNudgeDue,
  promptInstall,
  snoozeInstallNudge,
  useInstallState,
} from '../../core/install';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Mark } from '../../ui/art/mark';
import { Button, IconButton } from '../../ui/button';
import { focusTitle } from '../../ui/focus-title';
import { navigate } from '../../ui/router';
import styles from './install-nudge.module.css';

/** Suggests installing the app, after the first lesson and only where the browser can do it. */
export function InstallNudge() {
  const { t } = useI18n();
  const hasLearnt = useAppStore((state) => state.game.stats.lessons > 0);
  const { mode, canPrompt } = useInstallState();
  const [shown, setShown] = useState(installNudgeDue);
  if (!shown || !hasLearnt || mode === 'installed' || mode === 'unsupported') return null;

  const install = async () => {
    if (!canPrompt) navigate('/install');
    else if (await promptInstall()) setShown(false);
  };
  const close = () => {
    snoozeInstallNudge();
    setShown(false);
    focusTitle();
  };
  return (
    <aside className={styles.nudge}>
      <Mark size={44} />
      <div className={styles.offer}>
        <p>
          <b>{t('install.nudgeTitle')}</b>
          <small>{t('install.nudgeText')}</small>
        </p>
        <Button variant="secondary" size="sm" onClick={install}>
          {t('install.short')}
        </Button>
      </div>
      <IconButton className={styles.close} label={t('common.close')} onClick={close}>
        <X size={20} aria-hidden="true" />
      </IconButton>
    </aside>
  );
}
