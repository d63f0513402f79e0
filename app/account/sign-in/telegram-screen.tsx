import { useEffect, useState } from 'react';
import { call } from '../../core/api/call';
import type { TelegramData } from '../../core/engine/calls';
import { useAppStore } from '../../core/store';
import { decodeTelegramData, forgetTelegram, hasAskedTelegram } from '../../core/telegram';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { navigate } from '../../ui/router';
import { adoptServerSession, guestImportPayload, localUserId } from './account-session';
import { AuthFrame } from './auth-frame';
import { SupportButton } from './support-button';
import { TelegramSignup, telegramError } from './telegram-signup';

interface TelegramScreenProps {
  /** Telegram's data about the person, encoded as in the address. */
  encoded: string;
  /** The person came from the settings to link Telegram to their account, not to sign in. */
  link: boolean;
}

/** Telegram sends people back to this screen. */
export default function TelegramScreen({ encoded, link }: TelegramScreenProps) {
  const { t } = useI18n();
  const [error, setError] = useState<string>();
  const [newcomer, setNewcomer] = useState<{ data: TelegramData; name: string }>();
  const isLinking = useAppStore(({ session }) => link && session?.mode === 'server');

  const linkAccount = async (data: TelegramData) => {
    const { telegram } = await call('POST /api/me/telegram', { body: { data } });
    forgetTelegram();
    const { profile, setProfile, toast } = useAppStore.getState();
    if (profile) setProfile({ ...profile, telegram });
    toast(t('auth.telegramLinked', { tg: telegram }), 'success');
    navigate('/settings', { replace: true });
  };

  const signIn = async (data: TelegramData) => {
    const localId = localUserId();
    const answer = await call('POST /api/auth/telegram', {
      body: { data, import: guestImportPayload() },
    });
    if ('signup' in answer) {
      setNewcomer({ data, name: answer.name ?? '' });
      return;
    }
    forgetTelegram();
    adoptServerSession(answer, localId);
    navigate('/', { replace: true });
  };

  useEffect(() => {
    const data = hasAskedTelegram(link) ? decodeTelegramData(encoded) : undefined;
    if (!data) setError(t('auth.telegramFail'));
    else (isLinking ? linkAccount : signIn)(data).catch((e) => setError(telegramError(t, e)));
  }, []);

  if (newcomer) return <TelegramSignup {...newcomer} />;
  return (
    <AuthFrame title={t('auth.telegram')} text={error ? undefined : t('common.loading')}>
      {error && (
        <>
          <FormField error={error} />
          {error === t('errors.blocked') && <SupportButton />}
          <Button
            block
            onClick={() => navigate(isLinking ? '/settings' : '/auth/login', { replace: true })}
          >
            {t(isLinking ? 'common.back' : 'auth.signIn')}
          </Button>
        </>
      )}
    </AuthFrame>
  );
}
