import { useEffect, useRef } from 'react';
import { type Fetched, useFetched } from '../core/fetched';
import { heedRefusal } from '../core/refused-call';
import { useI18n } from '../core/text';
import { errorCode, toastError } from './form/form-errors';
import { LoadError } from './load-error';
import styles from './page-data.module.css';
import { Spinner } from './spinner';

/**
 * What a page of staff shows. For another key, which names its filters, and by `reload` after a change
 * it is fetched anew; until the answer to the latest question is there, and when that fails, the old
 * stays: new passwords may stand in front of it.
 */
export function usePageData<T>(key: string | undefined, load: () => Promise<T>) {
  const { t } = useI18n();
  const { data, error, retry, ...fetched } = useFetched(key, load);
  const last = useRef<T>(undefined);
  if (data) last.current = data;

  useEffect(() => {
    if (!error || !last.current) return;
    heedRefusal(error);
    toastError(t, error);
  }, [error]);

  return { ...fetched, data: last.current, error, retry, reload: retry };
}

/** Stands in for a page until its data is there. */
export function PageWait({
  error,
  waiting,
  retry,
}: Pick<Fetched<unknown>, 'error' | 'waiting' | 'retry'>) {
  useEffect(() => heedRefusal(error), [error]);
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
