import { useState } from 'react';
import type { AgeGroup } from '../../content/dsl';
import { adminUserPath } from '../../core/admin-sections';
import { call } from '../../core/api/call';
import { pushRecent } from '../../core/device/recent';
import { ageGroups } from '../../core/engine/account/age';
import type { Role } from '../../core/engine/account/profile';
import type { AdminUserRow } from '../../core/engine/admin-panel';
import { useSettled } from '../../core/settled';
import { useI18n } from '../../core/text';
import { ageGroupLabel, ageGroupRanges } from '../../ui/age-group';
import { EmptyState } from '../../ui/empty-state';
import { SearchField } from '../../ui/form/search-field';
import { PageWait, usePageData } from '../../ui/page-data';
import { useQueryAction } from '../../ui/use-query-action';
import { FilterSelect } from '../filter-select';
import { roleLabel, staffRoles } from '../roles';
import { fileTimeout, Toolbar, ToolbarEnd } from '../toolbar';
import { UserCard } from './user-card';
import { UserTable } from './user-table';
import { saveUsers } from './users-csv';

/** Every account: found by name, phone or login, and opened as a card. */
export function UsersSection() {
  const { t, locale } = useI18n<'staff'>();
  const [q, setQuery] = useState('');
  const [role, setRole] = useState<Role | ''>('');
  const [group, setGroup] = useState<AgeGroup | 'none' | ''>('');
  const [opened, setOpened] = useState<{ id: string; row?: AdminUserRow }>();

  const query = { q, role, group };
  const { data, ...fetching } = usePageData(JSON.stringify([useSettled(q), role, group]), () =>
    call('GET /api/admin/users', { query }),
  );

  useQueryAction('open', (id) => setOpened({ id }));

  const open = (row: AdminUserRow) => {
    const sub = row.phone ?? row.login ?? undefined;
    pushRecent({ go: adminUserPath(row.id), title: row.name, sub, kind: 'user' });
    setOpened({ id: row.id, row });
  };

  return (
    <>
      <Toolbar>
        <SearchField label={t('admin.searchUsers')} value={q} onChange={setQuery} />
        <FilterSelect
          label={t('admin.role')}
          value={role}
          options={staffRoles.map((value) => ({ value, label: roleLabel(t, value) }))}
          onChange={setRole}
        />
        <FilterSelect
          label={t('admin.group')}
          value={group}
          options={[
            ...ageGroups.map((value) => ({
              value,
              label: `${ageGroupLabel(value, locale)} · ${ageGroupRanges[value]}`,
            })),
            { value: 'none' as const, label: t('admin.noGroup') },
          ]}
          onChange={setGroup}
        />
        <ToolbarEnd
          total={data?.total}
          label={t('teacher.exportCsv')}
          isEmpty={!data?.items.length}
          fetchAll={() =>
            call('GET /api/admin/users', { query: { ...query, all: true }, timeout: fileTimeout })
          }
          save={({ items }) => saveUsers(items, t)}
        />
      </Toolbar>
      {!data && <PageWait {...fetching} />}
      {data &&
        (data.items.length > 0 ? (
          <UserTable users={data.items} onOpen={open} />
        ) : (
          <EmptyState title={t('find.empty')} />
        ))}
      {opened && <UserCard key={opened.id} {...opened} onClose={() => setOpened(undefined)} />}
    </>
  );
}
