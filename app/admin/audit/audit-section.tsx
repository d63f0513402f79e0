import { useState } from 'react';
import { call } from '../../core/api/call';
import { useSettled } from '../../core/settled';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { SearchField } from '../../ui/form/search-field';
import { formatMoment } from '../../ui/format';
import { PageWait, usePageData } from '../../ui/page-data';
import { FilterSelect } from '../filter-select';
import { Hint } from '../hint';
import { fileTimeout, Toolbar, ToolbarEnd } from '../toolbar';
import { actionLabel } from './action-label';
import { saveAudit } from './audit-csv';
import styles from './audit-section.module.css';

const groups = [
  'user',
  'student',
  'teacher',
  'class',
  'school',
  'owner',
  'certificate',
  'settings',
  'lead',
  'offer',
  'ad',
] as const;

/** The log of what staff have done. */
export function AuditSection() {
  const { t, locale } = useI18n<'staff'>();
  const [action, setAction] = useState('');
  const [target, setTarget] = useState('');
  const { data, ...fetching } = usePageData(useSettled(JSON.stringify([action, target])), () =>
    call('GET /api/admin/audit', { query: { action, target, page: 0 } }),
  );
  return (
    <>
      <Hint>{t('admin.auditHint')}</Hint>
      <Toolbar>
        <SearchField
          label={t('admin.auditTarget')}
          value={target}
          onChange={(text) => setTarget(text.trim())}
        />
        <FilterSelect
          label={t('admin.action')}
          value={action}
          options={groups.map((group) => ({ value: `${group}.`, label: t(`auditAct.g_${group}`) }))}
          onChange={setAction}
        />
        <ToolbarEnd
          total={data?.total}
          label={t('teacher.exportCsv')}
          isEmpty={!data?.items.length}
          fetchAll={() =>
            call('GET /api/admin/audit', {
              query: { action, target, all: true },
              timeout: fileTimeout,
            })
          }
          save={({ items }) => saveAudit(items)}
        />
      </Toolbar>
      {!data && <PageWait {...fetching} />}
      {data?.items.length === 0 && (
        <EmptyState title={t('admin.audit')} text={t('admin.auditEmpty')} />
      )}
      {data && data.items.length > 0 && (
        <table className={styles.table} aria-label={t('admin.audit')}>
          <thead>
            <tr>
              <th>{t('admin.date')}</th>
              <th>{t('admin.who')}</th>
              <th>{t('admin.action')}</th>
              <th>{t('admin.target')}</th>
              <th>{t('admin.details')}</th>
            </tr>
          </thead>
          <tbody>
            {data.items.map((entry) => {
              const { id, at, actor, targetType, targetId = '', detail = {} } = entry;
              return (
                <tr key={id}>
                  <td data-cell="date">{formatMoment(at, locale)}</td>
                  <td data-cell="who">{actor}</td>
                  <th scope="row" title={entry.action}>
                    {actionLabel(t, entry.action)}
                  </th>
                  <td data-cell="target">
                    {targetType && <code>{`${targetType}:${targetId}`}</code>}
                  </td>
                  <td data-cell="detail">
                    {Object.keys(detail).length > 0 && JSON.stringify(detail)}
                  </td>
                </tr>
              );
            })}
          </tbody>
        </table>
      )}
    </>
  );
}
