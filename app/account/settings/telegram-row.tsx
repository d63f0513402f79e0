import { call } from '../../core/api/call';
import type { Profile } from '../../core/engine/account/profile';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { goToTelegram, telegramLoginAvailable } from '../../core/telegram';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { errorCode } from '../../ui/form/form-errors';
import { ListRow } from '../../ui/list-row';

export function TelegramRow({ profile }: { profile: Profile }) {
  const { t } = useI18n();
  const { busy, run } = useOneRequest();
  const isOffered = useAppStore(telegramLoginAvailable);
  const { telegram } = profile;
  if (!telegram && !isOffered) return null;

  const unlink = () =>
    run(
      () => call('DELETE /api/me/telegram'),
      () => {
        const { profile: current, setProfile } = useAppStore.getState();
        if (current) setProfile({ ...current, telegram: null });
      },
      (error) => {
        const isLast = errorCode(error) === 'telegramOnly';
        const { toast } = useAppStore.getState();
        toast(t(isLast ? 'auth.telegramOnly' : 'errors.generic'), 'error');
      },
    );
  return telegram ? (
    <ListRow label={t('auth.telegramLinkedRow', { tg: telegram })}>
      <Button variant="secondary" size="sm" loading={busy} onClick={unlink}>
        {t('auth.telegramUnlink')}
      </Button>
    </ListRow>
  ) : (
    <ListRow label="Telegram" hint={t('auth.telegramLink')}>
      <Button variant="secondary" size="sm" onClick={() => goToTelegram(true)}>
        {t('common.add')}
      </Button>
    </ListRow>
  );
}
