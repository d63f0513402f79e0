import { useEffect } from 'react';
import { dropRecent } from '../core/device/recent';
import type { Fetched } from '../core/fetched';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { EmptyState } from '../ui/empty-state';
import { errorCode } from '../ui/form/form-errors';
import { PageWait } from '../ui/page-data';
import { currentRoute, navigate } from '../ui/router';

/** Whether the class or pupil here is gone. It then leaves the list of those opened last. */
export function useGone(error: unknown): boolean {
  const isGone = errorCode(error) === 'notFound';
  useEffect(() => {
    if (isGone) dropRecent(currentRoute().path);
  }, [isGone]);
  return isGone;
}

/** Shown instead of a screen until its data is there, or if the class or pupil is gone. */
export function NotYet(fetching: Omit<Fetched<unknown>, 'data' | 'replace'>) {
  const { t } = useI18n<'staff'>();
  const isGone = useGone(fetching.error);
  if (!isGone) return <PageWait {...fetching} />;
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
