import { useState } from 'react';
import { call } from '../../core/api/call';
import type { LeadKind, LeadStatus } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { PageWait, usePageData } from '../../ui/page-data';
import { FilterSelect } from '../filter-select';
import { Toolbar, ToolbarEnd } from '../toolbar';
import { LeadCard } from './lead-card';
import { leadKinds, leadStatuses } from './lead-words';
import { saveLeads } from './leads-csv';
import styles from './leads-section.module.css';

/** Who has asked for something, at the website or on a partner's card. */
export function LeadsSection() {
  const { t } = useI18n<'staff'>();
  const [kind, setKind] = useState<LeadKind | ''>('');
  const [status, setStatus] = useState<LeadStatus | ''>('');
  const { data, reload, ...fetching } = usePageData(`leads ${kind} ${status}`, () =>
    call('GET /api/admin/leads', { query: { status, kind } }),
  );
  return (
    <>
      <Toolbar>
        <FilterSelect
          label={t('admin.leadKind')}
          value={kind}
          options={leadKinds.map((value) => ({ value, text: t(`admin.lead_${value}`) }))}
          onChange={setKind}
        />
        <FilterSelect
          label={t('admin.status')}
          value={status}
          options={leadStatuses.map((value) => ({ value, text: t(`admin.ls_${value}`) }))}
          onChange={setStatus}
        />
        <ToolbarEnd
          label="CSV"
          isEmpty={!data?.items.length}
          onExport={() => data && saveLeads(data.items)}
        />
      </Toolbar>
      {!data && <PageWait {...fetching} />}
      {data?.items.length === 0 && (
        <EmptyState title={t('admin.leads')} text={t('admin.leadsEmpty')} />
      )}
      {data && data.items.length > 0 && (
        <ul className={styles.list}>
          {data.items.map((lead) => (
            <LeadCard key={lead.id} lead={lead} onChange={reload} />
          ))}
        </ul>
      )}
    </>
  );
}
