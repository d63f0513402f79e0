import { RotateCcw } from 'lucide-react';
import { useAppStore } from '../core/store';
import { hasTextGroups, useI18n } from '../core/text';
import { Hero } from './art/hero';
import { TornPath } from './art/torn-path';
import { Button } from './button';
import styles from './load-error.module.css';
import { navigate, useRoute } from './router';

interface LoadErrorProps {
  /** What could not be fetched lacks a network; what could not be drawn has a fault. */
  cause: 'network' | 'generic';
  /** It is being tried again. */
  busy?: boolean;
  onRetry: () => void;
}

/** Stands in for a screen that could not be fetched or drawn. Small: it must work without a network. */
export function LoadError({ cause, busy, onRetry }: LoadErrorProps) {
  const { t, locale } = useI18n();
  const { path } = useRoute();
  const signedIn = useAppStore((state) => state.session !== null);
  const [title, ...rest] = t(`errors.${cause}`).split('. ');
  return (
    <div className={styles.error} role="alert">
      <div className={styles.picture}>
        <TornPath cause={cause} />
        <Hero mood={cause === 'network' ? 'sad' : 'think'} size={112} label="" still />
      </div>
      <h1>{title}</h1>
      <p>{rest.join('. ')}</p>
      <Button
        size="lg"
        block
        icon={<RotateCcw size={20} aria-hidden="true" />}
        loading={busy}
        onClick={onRetry}
      >
        {t('common.retry')}
      </Button>
      {signedIn && path !== '/learn' && hasTextGroups(locale, 'start') && (
        <Button variant="ghost" block onClick={() => navigate('/learn', { replace: true })}>
          {t('guest.back')}
        </Button>
      )}
    </div>
  );
}
