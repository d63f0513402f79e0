import { WifiOff } from 'lucide-react';
import { localAccounts } from '../../core/api/local-accounts';
import { cleanName } from '../../core/engine/account/names';
import { isGuest } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import { startNewLocalSession } from './account-session';
import styles from './sign-in.module.css';

interface OfflineStartSheetProps {
  open: boolean;
  onClose: () => void;
  /** Sends the form once more. */
  onRetry: () => void;
  /** The name as typed so far; may be empty. */
  name?: string;
  /** Already checked. If missing, it is asked for next. */
  birthDate?: string;
}

export function OfflineStartSheet({
  open,
  onClose,
  onRetry,
  name = '',
  birthDate,
}: OfflineStartSheetProps) {
  const { t, locale } = useI18n();

  const start = () => {
    const { session, profile, updateProfile } = useAppStore.getState();
    const typedName = cleanName(name);
    if (session?.mode !== 'local' || isGuest(profile)) {
      startNewLocalSession(
        localAccounts.offline(typedName || t('auth.offlineName'), locale, birthDate),
      );
    } else if (typedName) {
      // Whoever has a profile on this device goes on with it, under the typed name.
      void updateProfile({ name: typedName });
    }
    onClose();
    const { course } = useAppStore.getState().profile ?? {};
    navigate(course ? '/learn' : '/onboarding', { replace: true });
  };

  return (
    <Sheet open={open} onClose={onClose} closeButton label={t('auth.offlineTitle')}>
      <div className={styles.sheet}>
        <WifiOff size={40} aria-hidden="true" />
        <h2>{t('auth.offlineTitle')}</h2>
        <p>{t('auth.offlineText')}</p>
        <Button
          size="lg"
          block
          onClick={() => {
            onClose();
            onRetry();
          }}
        >
          {t('common.retry')}
        </Button>
        <Button variant="ghost" block onClick={start}>
          {t('auth.offlineStart')}
        </Button>
      </div>
    </Sheet>
  );
}
