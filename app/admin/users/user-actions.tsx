import { Ban, KeyRound, LockOpen, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { adminUserPath } from '../../core/admin-sections';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import { dropRecent } from '../../core/device/recent';
import type { AdminUserRow } from '../../core/engine/admin-panel';
import type { IssuedCredentials } from '../../core/engine/school-cabinet';
import type { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { CredentialsSheet } from '../../ui/credentials-sheet';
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
  const [issued, setIssued] = useState<IssuedCredentials[]>();
  const [isDeleting, setDeleting] = useState(false);
  const { id, name, login, phone, role, blocked } = user;
  const fail = (error: unknown) => {
    setIssued(undefined);
    toastError(t, error);
  };

  const issuePassword = () =>
    run(
      () => {
        setIssued([]);
        return call('POST /api/admin/users/:id/password', { params: { id } });
      },
      ({ password }) => setIssued([{ id, name, login: login ?? phone ?? '', password }]),
      fail,
    );
  const remove = () => {
    setDeleting(false);
    return run(
      async () => {
        await untilGone(call('DELETE /api/admin/users/:id', { params: { id } }));
        dropRecent(adminUserPath(id));
      },
      onDeleted,
      fail,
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
      <CredentialsSheet
        kind={role === 'student' ? 'student' : 'staff'}
        credentials={issued}
        onClose={() => setIssued(undefined)}
      />
    </div>
  );
}
