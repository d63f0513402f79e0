import { Send } from 'lucide-react';
import { useAppStore } from '../../core/store';
import { goToTelegram, telegramLoginAvailable } from '../../core/telegram';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import look from '../../ui/telegram-look.module.css';
import styles from './sign-in.module.css';

export function TelegramButton() {
  const { t } = useI18n();
  if (!useAppStore(telegramLoginAvailable)) return null;
  return (
    <>
      <p className={styles.or}>{t('auth.or')}</p>
      <Button
        variant="plain"
        block
        className={look.telegram}
        icon={<Send size={22} fill="currentColor" stroke="var(--button-face)" aria-hidden="true" />}
        onClick={() => goToTelegram()}
      >
        {t('auth.telegram')}
      </Button>
    </>
  );
}
