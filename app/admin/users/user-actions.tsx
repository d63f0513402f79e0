import { Ban, KeyRound, LockOpen, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { adminUserPath } from '../../core/admin-sections';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import { dropRecent } from '../../core/device/recent';
import type { AdminUserRow } from '../../core/engine/admin-panel';
import type { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { useNewLogins } from '../../ui/credentials-sheet';
import { toastError } from '../../ui/form/form-errors';
import styles from './user-actions.module.css';
import type { ChangeUser } from './user-fields';

interface UserActionsProps {
  user: AdminUserRow;
  run: ReturnType<typeof useOneRequest>['run'];
  onChange: ChangeUser;
  onDeleted: () => void;
}

export function UserActions({ user, run, onChange, onDeleted }: UserActionsProps) {
  const { t } = useI18n<'staff'>();
  const isSelf = useAppStore(({ session }) => session?.userId === user.id);
  const [isDeleting, setDeleting] = useState(false);
  const { id, name, role, blocked } = user;
  const logins = useNewLogins(role === 'student' ? 'student' : 'staff');

  const issuePassword = () =>
    logins.renew(user, () => call('POST /api/admin/users/:id/password', { params: { id } }));
  const remove = () => {
    setDeleting(false);
    return run(
      async () => {
        await untilGone(call('DELETE /api/admin/users/:id', { params: { id } }));
        dropRecent(adminUserPath(id));
      },
      onDeleted,
      (error) => toastError(t, error),
    );
  };

  return (
    <div className={styles.actions}>
      <Button
        size="sm"
        variant="secondary"
        icon={<KeyRound size={18} aria-hidden="true" />}
        onClick={issuePassword}
      >
        {t('admin.resetPassword')}
      </Button>
      {!isSelf && (
        <Button
          size="sm"
          variant="secondary"
          className={blocked ? undefined : styles.danger}
          icon={
            blocked ? (
              <LockOpen size={18} aria-hidden="true" />
            ) : (
              <Ban size={18} aria-hidden="true" />
            )
          }
          onClick={() => onChange({ blocked: !blocked })}
        >
          {t(blocked ? 'admin.unblock' : 'admin.block')}
        </Button>
      )}
      {role !== 'admin' && (
        <Button
          size="sm"
          variant="ghost"
          className={styles.danger}
          icon={<Trash2 size={18} aria-hidden="true" />}
          onClick={() => setDeleting(true)}
        >
          {t('admin.deleteUser')}
        </Button>
      )}
      <ConfirmDialog
        open={isDeleting}
        danger
        title={t('admin.deleteUser')}
        text={t('admin.deleteUserText', { name })}
        confirm={t('common.delete')}
        cancel={t('common.cancel')}
        onConfirm={remove}
        onCancel={() => setDeleting(false)}
      />
      {logins.sheet}
    </div>
  );
}
