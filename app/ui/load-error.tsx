import { useI18n } from '../core/text';
import { Button } from './button';
import styles from './load-error.module.css';

interface LoadErrorProps {
  /** What could not be fetched lacks a network; what could not be drawn has a fault. */
  cause: 'network' | 'generic';
  onRetry: () => void;
}

/** Stands in for a screen that could not be fetched or drawn. Small: it must work without a network. */
export function LoadError({ cause, onRetry }: LoadErrorProps) {
  const { t } = useI18n();
  return (
    <div className={styles.error} role="alert">
      <p className={styles.text}>{t(`errors.${cause}`)}</p>
      <Button onClick={onRetry}>{t('common.retry')}</Button>
    </div>
  );
}
