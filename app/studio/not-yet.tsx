import type { Fetched } from '../core/fetched';
import { useI18n } from '../core/text';
import { EmptyState } from '../ui/empty-state';
import { errorCode } from '../ui/form/form-errors';
import { PageWait } from '../ui/page-data';

/** Shown instead of a screen until its data is there, or if the studio is switched off. */
export function NotYet(fetching: Omit<Fetched<unknown>, 'data' | 'replace'>) {
  const { t } = useI18n<'studio'>();
  const { error } = fetching;
  if (!error || errorCode(error) !== 'studioOff') return <PageWait {...fetching} />;
  return <EmptyState page title={t('studio.off')} />;
}
