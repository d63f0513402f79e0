import { useState } from 'react';
import { call } from '../../core/api/call';
import { isFound } from '../../core/engine/searchable';
import type { StudioCourseCard } from '../../core/engine/studio/course-card';
import type { StudioReviewState } from '../../core/engine/studio/market';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { FilterRow } from '../../ui/filter-chips';
import { SearchField } from '../../ui/form/search-field';
import { PageWait, usePageData } from '../../ui/page-data';
import { withCount } from '../with-count';
import { CourseTable } from './course-table';
import { ReviewDialog } from './review-dialog';
import styles from './studio-section.module.css';

const filters = [
  { id: 'review', label: 'astudio.fReview' },
  { id: 'live', label: 'astudio.fLive' },
  { id: 'hidden', label: 'astudio.fHidden' },
  { id: 'rejected', label: 'astudio.fRejected' },
  { id: '', label: 'astudio.fAll' },
] as const satisfies { id: StudioReviewState | ''; label: string }[];

/** Authors' courses, to be read and then approved or sent back. */
export function StudioSection() {
  const { t } = useI18n<'staff'>();
  const [state, setState] = useState<StudioReviewState | ''>('review');
  const [q, setQuery] = useState('');
  const [opened, setOpened] = useState<StudioCourseCard>();
  const { data, ...fetching } = usePageData(`studio ${state}`, async () => ({
    ...(await call('GET /api/admin/studio', { query: { state } })),
    state,
  }));
  // `data` may still be that of the previous filter: its count is right, its courses aren't.
  const isListed = data?.state === state;
  const found = data?.items.filter(({ title, authorName = '' }) =>
    [title, authorName].some((text) => isFound(q, text)),
  );

  return (
    <>
      <div className={styles.bar}>
        <FilterRow
          label={t('astudio.colState')}
          value={state}
          options={filters.map(({ id, label }) => ({
            value: id,
            label: withCount(t(label), id === 'review' ? data?.review : 0),
          }))}
          onChange={setState}
        />
        <SearchField label={t('astudio.search')} value={q} onChange={setQuery} />
      </div>
      {!isListed && <PageWait {...fetching} />}
      {isListed &&
        (found?.length ? (
          <CourseTable courses={found} onOpen={setOpened} />
        ) : (
          <EmptyState title={t('astudio.empty')} />
        ))}
      {opened && <ReviewDialog key={opened.id} row={opened} onClose={() => setOpened(undefined)} />}
    </>
  );
}
