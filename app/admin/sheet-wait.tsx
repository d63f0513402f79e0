import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import type { usePageData } from '../ui/page-data';
import { Spinner } from '../ui/spinner';
import styles from './sheet-wait.module.css';

type SheetWaitProps = Pick<ReturnType<typeof usePageData>, 'waiting' | 'retry'> & {
  /** The error's text, if loading has failed. */
  failure: string | undefined;
};

/** A spinner, or an error with a retry button, for the part of a sheet that isn't loaded yet. */
export function SheetWait({ failure, waiting, retry }: SheetWaitProps) {
  const { t } = useI18n();
  if (!failure) return <Spinner />;
  return (
    <p className={styles.failed} role="alert">
      {failure}
      <Button size="sm" variant="secondary" loading={waiting} onClick={retry}>
        {t('common.retry')}
      </Button>
    </p>
  );
}
