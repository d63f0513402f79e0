import { csvFile, toCsv } from '../../core/csv';
import { saveFile } from '../../core/device/actions';
import type { AdminUserRow } from '../../core/engine/admin-panel';
import type { I18n, TextKey } from '../../core/text';

const dayOf = (at: number | null) => at && new Date(at).toISOString().slice(0, 10);

export function saveUsers(users: readonly AdminUserRow[], t: I18n<TextKey<'staff'>>['t']) {
  const text = toCsv([
    [
      t('admin.user'),
      'ID',
      t('auth.phone'),
      t('auth.login'),
      t('admin.role'),
      t('admin.group'),
      'XP',
      t('admin.registered'),
      t('admin.lastSeen'),
    ],
    ...users.map(({ name, id, phone, login, role, group, xp, createdAt, lastSeen }) => [
      name,
      id,
      phone,
      login,
      role,
      group,
      xp,
      dayOf(createdAt),
      dayOf(lastSeen),
    ]),
  ]);
  void saveFile('Orvix-users.csv', csvFile(text));
}
