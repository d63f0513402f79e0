import { useEffect, useRef } from 'react';
import { type Fetched, useFetched } from '../core/fetched';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { errorCode, errorText } from './form/form-errors';
import { LoadError } from './load-error';
import styles from './page-data.module.css';
import { Spinner } from './spinner';

/**
 * What a page of staff shows. `reload` fetches it anew after a change; until then, and when that fails,
 * the old stays: new passwords may stand in front of it.
 */
export function usePageData<T>(key: string, load: () => Promise<T>) {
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

/** Stands in for a page until its data is there. */
export function PageWait({
  error,
  waiting,
  retry,
}: Pick<Fetched<unknown>, 'error' | 'waiting' | 'retry'>) {
  if (!error) {
    return (
      <div className={styles.waiting}>
        <Spinner />
      </div>
    );
  }
  const cause = errorCode(error) === 'network' ? 'network' : 'generic';
  return <LoadError cause={cause} busy={waiting} onRetry={retry} />;
}
