import { RotateCcw } from 'lucide-react';
import { useAppStore } from '../core/store';
import { hasTextGroups, useI18n } from '../core/text';
import { Hero } from './art/hero';
import { TornPath } from './art/torn-path';
import { Button } from './button';
import styles from './load-error.module.css';
import { navigate, useRoute } from './router';

interface LoadErrorProps {
  /** `network` if loading failed; `generic` for other faults, such as a broken screen. */
  cause: 'network' | 'generic';
  /** A retry is running. */
  busy?: boolean;
  onRetry: () => void;
}

/** Shown for a screen that failed. Keep it small: to work offline, it is loaded at every start. */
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
