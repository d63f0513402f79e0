import { Ban, RotateCcw } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { courseTitleOf } from '../../core/course-title';
import type { CertificateEntry } from '../../core/engine/admin-panel';
import { useOneRequest } from '../../core/one-request';
import { useSettled } from '../../core/settled';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { EmptyState } from '../../ui/empty-state';
import { toastError } from '../../ui/form/form-errors';
import { SearchField } from '../../ui/form/search-field';
import { formatDate } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import { Toolbar } from '../toolbar';
import styles from './certificates-section.module.css';

/** Certificates are found by number or name, revoked, and made valid again. */
export function CertificatesSection() {
  const { t, L, locale } = useI18n<'staff'>();
  const [q, setQuery] = useState('');
  const { data, ...fetching } = usePageData(useSettled(`certificates ${q}`), () =>
    call('GET /api/admin/certificates', { query: { q } }),
  );
  return (
    <>
      <Toolbar>
        <SearchField
          label={`${t('admin.certNumber')} / ${t('teacher.name')}`}
          value={q}
          onChange={setQuery}
        />
      </Toolbar>
      {!data && <PageWait {...fetching} />}
      {data?.items.length === 0 && <EmptyState title={t('find.empty')} />}
      {data && data.items.length > 0 && (
        <div className={styles.scroll}>
          <table className={styles.table} aria-label={t('admin.certificates')}>
            <thead>
              <tr>
                <th data-cell="number">{t('admin.certNumber')}</th>
                <th>{t('admin.user')}</th>
                <th data-cell="course">{t('admin.course')}</th>
                <th data-cell="score">%</th>
                <th data-cell="date">{t('admin.date')}</th>
                <th data-cell="status">{t('admin.status')}</th>
                <td />
              </tr>
            </thead>
            <tbody>
              {data.items.map((certificate) => {
                const { id, name, course, title, score, issuedAt, revoked } = certificate;
                return (
                  <tr key={id}>
                    <td data-cell="number">
                      <code>{id}</code>
                    </td>
                    <th scope="row">{name}</th>
                    <td data-cell="course">{L(courseTitleOf(course, title))}</td>
                    <td data-cell="score">{Math.round(score * 100)}</td>
                    <td data-cell="date">{formatDate(issuedAt, locale)}</td>
                    <td data-cell="status">
                      <Chip tone={revoked ? 'bad' : 'ok'}>
                        {t(revoked ? 'admin.revoked' : 'admin.valid')}
                      </Chip>
                    </td>
                    <td data-cell="action">
                      <RevokeButton {...certificate} />
                    </td>
                  </tr>
                );
              })}
            </tbody>
          </table>
        </div>
      )}
    </>
  );
}

function RevokeButton({ id, revoked }: CertificateEntry) {
  const { t } = useI18n<'staff'>();
  const { busy, run } = useOneRequest();
  const Icon = revoked ? RotateCcw : Ban;
  const text = t(revoked ? 'admin.valid' : 'admin.revoke');
  return (
    <Button
      size="sm"
      variant="secondary"
      icon={<Icon size={18} aria-hidden="true" />}
      loading={busy}
      aria-label={`${text}: ${id}`}
      onClick={() =>
        run(
          () =>
            call('PATCH /api/admin/certificates/:id', {
              params: { id },
              body: { revoked: !revoked },
            }),
          () => {},
          (error) => toastError(t, error),
        )
      }
    >
      {text}
    </Button>
  );
}
