import type { AdminUserRow } from '../../core/engine/admin-panel';
import { useI18n } from '../../core/text';
import { AgeGroupChip } from '../../ui/age-group-chip';
import card from '../../ui/card-table.module.css';
import { Chip } from '../../ui/chip';
import { formatNumber, phoneInputMask, relativeTime } from '../../ui/format';
import { LoginText } from '../../ui/login-text';
import { roleLabel } from '../roles';
import styles from './user-table.module.css';

interface UserTableProps {
  users: readonly AdminUserRow[];
  onOpen: (user: AdminUserRow) => void;
}

export function UserTable({ users, onOpen }: UserTableProps) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <div className={card.room}>
      <table className={styles.table} aria-label={t('admin.users')}>
        <thead>
          <tr>
            <th>{t('admin.user')}</th>
            <th data-cell="contact">{`${t('auth.phone')} / ${t('auth.login')}`}</th>
            <th data-cell="role">{t('admin.role')}</th>
            <th data-cell="group">{t('admin.group')}</th>
            <th data-cell="xp">XP</th>
            <th data-cell="seen">{t('admin.lastSeen')}</th>
          </tr>
        </thead>
        <tbody>
          {users.map((user) => (
            <tr key={user.id}>
              <th scope="row">
                <span className={styles.name}>
                  <button type="button" className={card.open} onClick={() => onOpen(user)}>
                    {user.name}
                  </button>
                  {user.blocked && <Chip tone="bad">{t('admin.blocked')}</Chip>}
                </span>
                {user.school && <small>{user.school}</small>}
              </th>
              <td data-cell="contact">
                {user.phone ? phoneInputMask(user.phone) : <LoginText login={user.login ?? ''} />}
              </td>
              <td data-cell="role">{roleLabel(t, user.role)}</td>
              <td data-cell="group">{user.group ? <AgeGroupChip group={user.group} /> : '—'}</td>
              <td data-cell="xp">{formatNumber(user.xp, locale)}</td>
              <td data-cell="seen">{relativeTime(user.lastSeen, locale)}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
