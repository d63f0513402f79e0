import { useState } from 'react';
import type { Profile } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { navigate } from '../../ui/router';

/** Pupils of a class may share one computer: the next one must find at once how to sign out. */
export const sharesDevice = ({ role, login }: Profile) => role === 'student' && login !== null;

export function SignOutButton() {
  const { t } = useI18n();
  const [asks, setAsks] = useState(false);
  const [leaving, setLeaving] = useState(false);
  const warning = useAppStore(({ session, profile, pending, online, syncing }) => {
    // Without an account nobody can sign in to this profile again.
    if (session?.mode === 'local' && !profile?.phone) return 'settings.logoutLoses';
    const isOnItsWay = online && syncing;
    return pending.length > 0 && !isOnItsWay ? 'settings.logoutUnsent' : 'settings.logoutConfirm';
  });

  const ask = () => {
    // Sends what is pending, so that the dialog can warn if that fails. `online` isn't enough: it
    // stays true while a broken server answers with errors.
    void useAppStore.getState().sync();
    setAsks(true);
  };

  const leave = async () => {
    setAsks(false);
    setLeaving(true);
    await useAppStore.getState().logout();
    navigate('/welcome', { replace: true });
  };

  return (
    <>
      <Button variant="danger" loading={leaving} onClick={ask}>
        {t('settings.logout')}
      </Button>
      <ConfirmDialog
        open={asks}
        title={t('settings.logout')}
        text={t(warning)}
        confirm={t('settings.logout')}
        cancel={t('common.cancel')}
        danger
        onConfirm={leave}
        onCancel={() => setAsks(false)}
      />
    </>
  );
}
