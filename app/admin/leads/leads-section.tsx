import { useState } from 'react';
import { call } from '../../core/api/call';
import type { Lead, LeadKind, LeadStatus } from '../../core/engine/admin-panel';
import type { QueryOf } from '../../core/engine/calls';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { PageWait, usePageData } from '../../ui/page-data';
import { FilterSelect } from '../filter-select';
import { Toolbar, ToolbarEnd } from '../toolbar';
import { LeadCard } from './lead-card';
import { leadKinds, leadStatuses } from './lead-words';
import { saveLeads } from './leads-csv';
import styles from './leads-section.module.css';

type LeadFilter = QueryOf<'GET /api/admin/leads'>;

/** Fetches `pages` pages. A new lead may push another to the next page: the map keeps it once. */
async function fetchLeads(filter: LeadFilter, pages: number) {
  const found = new Map<string, Lead>();
  let more = true;
  for (let page = 0; more && page < pages; page++) {
    const answer = await call('GET /api/admin/leads', { query: { ...filter, page } });
    for (const lead of answer.items) found.set(lead.id, lead);
    more = answer.more;
  }
  return { items: [...found.values()], more };
}

/** Requests from the website and from partners' offers. */
export function LeadsSection() {
  const { t } = useI18n<'staff'>();
  const [kind, setKind] = useState<LeadKind | ''>('');
  const [status, setStatus] = useState<LeadStatus | ''>('');
  const [pages, setPages] = useState(1);
  const filter = { status, kind };
  const { data, ...fetching } = usePageData(`leads ${kind} ${status} ${pages}`, () =>
    fetchLeads(filter, pages),
  );
  return (
    <>
      <Toolbar>
        <FilterSelect
          label={t('admin.leadKind')}
          value={kind}
          options={leadKinds.map((value) => ({ value, label: t(`admin.lead_${value}`) }))}
          onChange={setKind}
        />
        <FilterSelect
          label={t('admin.status')}
          value={status}
          options={leadStatuses.map((value) => ({ value, label: t(`admin.ls_${value}`) }))}
          onChange={setStatus}
        />
        <ToolbarEnd
          label="CSV"
          isEmpty={!data?.items.length}
          fetchAll={() => fetchLeads(filter, Number.POSITIVE_INFINITY)}
          save={({ items }) => saveLeads(items)}
        />
      </Toolbar>
      {!data && <PageWait {...fetching} />}
      {data?.items.length === 0 && (
        <EmptyState title={t('admin.leads')} text={t('admin.leadsEmpty')} />
      )}
      {data && data.items.length > 0 && (
        <ul className={styles.list}>
          {data.items.map((lead) => (
            <LeadCard key={lead.id} lead={lead} />
          ))}
        </ul>
      )}
      {data?.more && (
        <Button variant="secondary" loading={fetching.waiting} onClick={() => setPages(pages + 1)}>
          {t('common.more')}
        </Button>
      )}
    </>
  );
}
