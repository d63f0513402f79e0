import { useState } from 'react';
import { call } from '../../core/api/call';
import type { InvitationStatus } from '../../core/engine/game/invitation';
import { useSettled } from '../../core/settled';
import { useI18n } from '../../core/text';
import { FilterRow } from '../../ui/filter-chips';
import { SearchField } from '../../ui/form/search-field';
import { SegmentedControl } from '../../ui/form/segmented';
import { usePageData } from '../../ui/page-data';
import { tabId } from '../../ui/tabs';
import { withCount } from '../with-count';
import { InvitationList } from './invitation-list';
import { MissingChecks } from './missing-checks';
import styles from './protection-section.module.css';
import { SharedDevices } from './shared-devices';

const filters = ['review', 'pending', 'rewarded', 'rejected', 'capped', 'all'] as const;

const panel = 'protection';

/** Invitations that the abuse protection can't decide by itself, and shared devices. */
export function ProtectionSection() {
  const { t } = useI18n<'staff'>();
  const [tab, setTab] = useState<'refs' | 'devices'>('refs');
  const [status, setStatus] = useState<InvitationStatus | 'all'>('review');
  const [q, setQuery] = useState('');
  const [wantsDevices, setWantsDevices] = useState(false);

  const cases = usePageData(JSON.stringify([status, useSettled(q, q ? 300 : 0)]), () =>
    call('GET /api/admin/referrals', { query: { status, q: q.trim() } }),
  );
  const devices = usePageData(wantsDevices ? 'devices' : undefined, () =>
    call('GET /api/admin/devices'),
  );
  const counts = cases.data?.counts;

  return (
    <>
      {cases.data && <MissingChecks {...cases.data} />}
      <div className={styles.bar}>
        <SegmentedControl
          label={t('admin.fraud')}
          panel={panel}
          value={tab}
          options={[
            { value: 'refs', label: withCount(t('fraud.tabRefs'), counts?.review) },
            { value: 'devices', label: t('fraud.tabDevices') },
          ]}
          onChange={(next) => {
            setTab(next);
            if (next === 'devices') setWantsDevices(true);
          }}
        />
        <p>{t(tab === 'refs' ? 'fraud.refsHint' : 'fraud.devicesHint')}</p>
        {tab === 'refs' && <SearchField label={t('fraud.search')} value={q} onChange={setQuery} />}
      </div>
      <div id={panel} className={styles.panel} role="tabpanel" aria-labelledby={tabId(panel, tab)}>
        {tab === 'devices' ? (
          <SharedDevices {...devices} />
        ) : (
          <>
            <FilterRow
              label={t('admin.status')}
              value={status}
              options={filters.map((id) => ({
                value: id,
                label: withCount(t(`fraud.st_${id}`), id === 'all' ? 0 : counts?.[id]),
              }))}
              onChange={setStatus}
            />
            <InvitationList {...cases} />
          </>
        )}
      </div>
    </>
  );
}
