import { useEffect, useRef } from 'react';
import { type Fetched, useFetched } from '../core/fetched';
import { requestEnded } from '../core/one-request';
import { heedRefusal } from '../core/refused-call';
import { useI18n } from '../core/text';
import { errorCode, toastError } from './form/form-errors';
import { LoadError } from './load-error';
import styles from './page-data.module.css';
import { Spinner } from './spinner';

/**
 * Fetches the data of a staff page, and again for another `key`, which names the page's filters, and
 * after each request of a button: also if it failed, as perhaps only the answer got lost. Until the
 * new data is there, or if that fails, the old data stays: a sheet with new passwords may be open
 * over the page.
 */
export function usePageData<T>(key: string | undefined, load: () => Promise<T>) {
  const { t } = useI18n();
  const { data, error, retry, ...fetched } = useFetched(key, load);
  const last = useRef<T>(undefined);
  if (data) last.current = data;

  useEffect(() => {
    addEventListener(requestEnded, retry);
    return () => removeEventListener(requestEnded, retry);
  }, []);

  useEffect(() => {
    if (!error || !last.current) return;
    heedRefusal(error);
    toastError(t, error);
  }, [error]);

  return { ...fetched, data: last.current, error, retry };
}

/** Shown in place of a page until its data is there: a spinner, or the error. */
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
