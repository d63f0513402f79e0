import { useEffect } from 'react';
import { adminUserPath } from '../../core/admin-sections';
import { call } from '../../core/api/call';
import { dropRecent } from '../../core/device/recent';
import type { AdminUserChange, AdminUserRow } from '../../core/engine/admin-panel';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { FigureRow } from '../../ui/figure-row';
import { errorCode, errorText, toastError } from '../../ui/form/form-errors';
import { formatNumber } from '../../ui/format';
import { usePageData } from '../../ui/page-data';
import { Sheet } from '../../ui/sheet';
import { Spinner } from '../../ui/spinner';
import { SheetWait } from '../sheet-wait';
import { UserActions } from './user-actions';
import styles from './user-card.module.css';
import { UserFields } from './user-fields';
import { UserHead } from './user-head';
import { UserHistory } from './user-history';

interface UserCardProps {
  id: string;
  /** The user's row in the list, shown until the details are loaded. */
  row?: AdminUserRow;
  onClose: () => void;
}

/** One account: its owner and problems, what administrators can do, and its history. */
export function UserCard({ id, row, onClose }: UserCardProps) {
  const { t, locale } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const { data, error, replace, ...fetching } = usePageData(id, () =>
    call('GET /api/admin/users/:id', { params: { id } }),
  );
  const { busy, run } = useOneRequest();
  const user = data?.user ?? row;

  useEffect(() => {
    if (!error) return;
    // The account was deleted elsewhere.
    if (errorCode(error) === 'notFound') dropRecent(adminUserPath(id));
    // Opened by a link, the card has no `row`: if loading fails, there is nothing to show.
    if (user) return;
    toastError(t, error);
    onClose();
  }, [error]);

  const change = (body: AdminUserChange, changed?: () => void) =>
    run(
      () => call('PATCH /api/admin/users/:id', { params: { id }, body }),
      (answer) => {
        if (data) replace({ ...data, user: { ...data.user, ...answer.user } });
        changed?.();
        toast(t('toast.saved'), 'success');
      },
      (error) => toastError(t, error),
      // By the field's name: the card's other buttons must work meanwhile.
      Object.keys(body)[0],
    );

  return (
    <Sheet open wide closeButton label={t('admin.userCard')} onClose={busy ? undefined : onClose}>
      {user ? (
        <div className={styles.card}>
          <UserHead user={user} detail={data} />
          {data && (
            <FigureRow
              figures={[
                { label: t('teacher.level'), value: data.game.level },
                { label: 'XP', value: formatNumber(data.game.xp, locale) },
                { label: t('teacher.streak'), value: data.game.streak },
                { label: t('teacher.lessons'), value: data.game.lessons },
              ]}
            />
          )}
          <UserFields user={user} detail={data?.user} onChange={change} />
          <UserActions
            user={user}
            run={run}
            onChange={change}
            onDeleted={() => {
              onClose();
              toast(t('toast.saved'), 'success');
            }}
          />
          {data && <UserHistory detail={data} />}
          {!data && <SheetWait failure={error ? errorText(t, error) : undefined} {...fetching} />}
        </div>
      ) : (
        <div className={styles.waiting}>
          <Spinner />
        </div>
      )}
    </Sheet>
  );
}
