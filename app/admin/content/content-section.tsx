import { useState } from 'react';
import { call } from '../../core/api/call';
import { courseTitleOf } from '../../core/course-title';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { PageWait, usePageData } from '../../ui/page-data';
import { WideTable } from '../../ui/wide-table';
import { Hint } from '../hint';
import styles from './content-section.module.css';
import { MissedExercises } from './missed-exercises';

/** Which courses are learnt, and what their learners get wrong. */
export function ContentSection() {
  const { t, L, locale } = useI18n<'staff'>();
  const [chosen, setChosen] = useState<string>();
  const { data, ...fetching } = usePageData('admin-content', () =>
    call('GET /api/admin/content', { query: {} }),
  );
  if (!data) return <PageWait {...fetching} />;
  const { items = [] } = data;
  return (
    <>
      <Hint>{t('admin.contentHint')}</Hint>
      {items.length === 0 ? (
        <EmptyState title={t('teacher.noActivity')} />
      ) : (
        <div className={page.card}>
          <WideTable label={t('admin.content')} className={styles.table}>
            <thead>
              <tr>
                <th>{t('admin.course')}</th>
                <th>{t('admin.learners30')}</th>
                <th>{t('admin.lessons30')}</th>
                <th>{t('profile.certificates')}</th>
                <th>{t('admin.avgScore')}</th>
              </tr>
            </thead>
            <tbody>
              {items.map(({ id, title, learners30, lessons30, certificates, avgScore }) => (
                <tr key={id} data-chosen={id === chosen} onClick={() => setChosen(id)}>
                  <th scope="row">
                    <button type="button" aria-pressed={id === chosen}>
                      {L(courseTitleOf(id, title))}
                    </button>
                  </th>
                  <td>{formatNumber(learners30, locale)}</td>
                  <td>{formatNumber(lessons30, locale)}</td>
                  <td>{formatNumber(certificates, locale)}</td>
                  <td>{avgScore === null ? '—' : `${avgScore}%`}</td>
                </tr>
              ))}
            </tbody>
          </WideTable>
        </div>
      )}
      {chosen && (
        <MissedExercises
          key={chosen}
          course={chosen}
          title={items.find(({ id }) => id === chosen)?.title}
        />
      )}
    </>
  );
}
