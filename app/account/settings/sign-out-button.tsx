import { useState } from 'react';
import type { Profile } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { navigate } from '../../ui/router';

/** A class may have one computer: then the next pupil must not have to look for the way out. */
export const sharesDevice = ({ role, login }: Profile) => role === 'student' && login !== null;

export function SignOutButton() {
  const { t } = useI18n();
  const [asks, setAsks] = useState(false);
  const [leaving, setLeaving] = useState(false);
  const warning = useAppStore(({ session, profile, pending, online, syncing }) => {
    // Nobody can sign in to a profile that has no account.
    if (session?.mode === 'local' && !profile?.phone) return 'settings.logoutLoses';
    const isOnItsWay = online && syncing;
    return pending.length > 0 && !isOnItsWay ? 'settings.logoutUnsent' : 'settings.logoutConfirm';
  });

  const ask = () => {
    // A server that is down for a moment answers, too: only a try shows whether it takes anything.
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
