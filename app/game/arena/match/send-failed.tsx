import { RotateCcw } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { useI18n } from '../../../core/text';
import { Button } from '../../../ui/button';
import styles from './send-failed.module.css';

/** Shown if an answer could not be sent. The clock stands still until it is sent again. */
export function SendFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useI18n<'game'>();
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => button.current?.focus({ preventScroll: true }), []);
  return (
    <div className={styles.failed} role="alert">
      <p>{t('arena.play.error')}</p>
      <Button
        ref={button}
        block
        icon={<RotateCcw size={20} aria-hidden="true" />}
        onClick={onRetry}
      >
        {t('arena.play.retry')}
      </Button>
    </div>
  );
}
