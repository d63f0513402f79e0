import { RefreshCw } from 'lucide-react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { relativeTime } from '../../ui/format';
import { ListRow } from '../../ui/list-row';

async function syncNow(texts: { done: string; failed: string }) {
  const { session, sync, toast } = useAppStore.getState();
  const isDone = await sync(true);
  // If the answer has signed the person out, they have already been told so.
  if (useAppStore.getState().session !== session) return;
  toast(isDone ? texts.done : texts.failed, isDone ? 'success' : 'error');
}

export function SyncRow() {
  const { t, locale } = useI18n();
  const lastSync = useAppStore((state) => state.lastSync);
  const pending = useAppStore((state) => state.pending.length);
  const syncing = useAppStore((state) => state.syncing);
  const now = useAppStore((state) => state.now);
  const last = t('settings.lastSync', { t: relativeTime(lastSync, locale, now) });
  return (
    <ListRow label={t('settings.sync')} hint={`${last} · ${t('settings.pending', { n: pending })}`}>
      <Button
        variant="secondary"
        size="sm"
        loading={syncing}
        icon={<RefreshCw size={18} aria-hidden="true" />}
        onClick={() => void syncNow({ done: t('toast.synced'), failed: t('toast.offline') })}
      >
        {t('settings.syncNow')}
      </Button>
    </ListRow>
  );
}
