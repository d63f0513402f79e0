import { useEffect, useRef } from 'react';
import { type Fetched, useFetched } from '../core/fetched';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { EmptyState } from '../ui/empty-state';
import { errorCode, errorText } from '../ui/form/form-errors';
import { LoadError } from '../ui/load-error';
import { navigate } from '../ui/router';
import { Spinner } from '../ui/spinner';
import styles from './cabinet-data.module.css';

/**
 * What a screen of the cabinet shows. `reload` fetches it anew after a change; until then, and when that
 * fails, the old stays: new passwords may stand in front of it.
 */
export function useCabinetData<T>(key: string, load: () => Promise<T>) {
  const { t } = useI18n();
  const fetched = useFetched(key, load);
  /** Only the answer to the last change counts, and none once the person has left. */
  const changes = useRef(0);
  useEffect(
    () => () => {
      changes.current += 1;
    },
    [],
  );
  const reload = async () => {
    changes.current += 1;
    const change = changes.current;
    try {
      const data = await load();
      if (change === changes.current) fetched.replace(data);
    } catch (error) {
      if (change === changes.current) useAppStore.getState().toast(errorText(t, error), 'error');
    }
  };
  return { ...fetched, reload };
}

/** Stands in for a screen until its data is there. */
export function NotYet({ error, waiting, retry }: Omit<Fetched<unknown>, 'data' | 'replace'>) {
  const { t } = useI18n<'staff'>();
  if (!error) {
    return (
      <div className={styles.waiting}>
        <Spinner />
      </div>
    );
  }
  const code = errorCode(error);
  if (code !== 'notFound') {
    const cause = code === 'network' ? 'network' : 'generic';
    return <LoadError cause={cause} busy={waiting} onRetry={retry} />;
  }
  return (
    <EmptyState
      page
      title={t('errors.notFound')}
      action={
        <Button variant="secondary" onClick={() => navigate('/teacher', { replace: true })}>
          {t('teacher.classes')}
        </Button>
      }
    />
  );
}
