import { useState } from 'react';
import { call } from '../../core/api/call';
import type { AuthorApplicationRow } from '../../core/engine/studio/market';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { FilterRow } from '../../ui/filter-chips';
import { errorCode, toastError } from '../../ui/form/form-errors';
import { PageWait, usePageData } from '../../ui/page-data';
import { tabId } from '../../ui/tabs';
import { Hint } from '../hint';
import { withCount } from '../with-count';
import { ApplicationCard } from './application-card';
import styles from './authors-section.module.css';
import { RejectSheet } from './reject-sheet';

const tabs = ['pending', 'approved', 'rejected', 'all'] as const;

const panel = 'applications';

/** Applications to write courses, and the authors who were approved. */
export function AuthorsSection() {
  const { t } = useI18n<'staff' | 'studio'>();
  const [tab, setTab] = useState<(typeof tabs)[number]>('pending');
  const [rejected, setRejected] = useState<AuthorApplicationRow>();
  const { busy, run } = useOneRequest();
  const { data, ...fetching } = usePageData(`authors ${tab}`, async () => ({
    ...(await call('GET /api/admin/authors', { query: { status: tab === 'all' ? '' : tab } })),
    tab,
  }));
  // `data` may still be that of the previous tab: its counts are right, its applications aren't.
  const items = data?.tab === tab ? data.items : undefined;

  const close = () => setRejected(undefined);
  const fail = (error: unknown) => {
    if (errorCode(error) !== 'changed') {
      toastError(t, error);
      return;
    }
    useAppStore.getState().toast(t('author.admChanged'), 'error');
    close();
  };

  const approve = ({ id, status, at }: AuthorApplicationRow) =>
    run(
      () => call('POST /api/admin/authors/:id/approve', { params: { id }, body: { status, at } }),
      () => useAppStore.getState().toast(t('author.admApproved'), 'success'),
      fail,
    );

  return (
    <>
      <Hint>{t('author.admHint')}</Hint>
      <FilterRow
        label={t('admin.status')}
        panel={panel}
        value={tab}
        options={tabs.map((id) => ({
          value: id,
          label:
            id === 'all'
              ? t('admin.all')
              : withCount(t(`author.st_${id}`), id === 'pending' ? data?.counts.pending : 0),
        }))}
        onChange={setTab}
      />
      <div id={panel} className={styles.list} role="tabpanel" aria-labelledby={tabId(panel, tab)}>
        {!items && <PageWait {...fetching} />}
        {items?.length === 0 && <EmptyState title={t('author.admEmpty')} />}
        {items?.map((item) => (
          <ApplicationCard
            key={item.id}
            item={item}
            busy={busy}
            onApprove={() => approve(item)}
            onReject={() => setRejected(item)}
          />
        ))}
      </div>
      {rejected && (
        <RejectSheet key={rejected.id} author={rejected} onClose={close} onFail={fail} />
      )}
    </>
  );
}
