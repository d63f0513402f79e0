import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import styles from './load-error.module.css';

/** Stands in for a screen that could not be fetched or drawn. Small: it must work without a network. */
export function LoadError({ onRetry }: { onRetry: () => void }) {
  const { t } = useI18n();
  return (
    <div className={styles.error} role="alert">
      <p className={styles.text}>{t('errors.generic')}</p>
      <Button onClick={onRetry}>{t('common.retry')}</Button>
    </div>
  );
}
