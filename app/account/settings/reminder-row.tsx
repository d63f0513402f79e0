import { BellRing } from 'lucide-react';
import { forwardReminder, remindersSupported } from '../../core/device/actions';
import { pad2 } from '../../core/engine/days';
import { useOneRequest } from '../../core/one-request';
import { disableWebPush, enableWebPush, pushStatus, testWebPush } from '../../core/push';
import { useAppStore } from '../../core/store';
import { translate, useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Switch } from '../../ui/form/switch';
import { ListRow } from '../../ui/list-row';
import { navigate } from '../../ui/router';
import styles from './reminder-row.module.css';

const missing = {
  needInstall: 'settings.pushNeedInstall',
  needAccount: 'settings.pushNeedAccount',
  unsupported: 'settings.pushUnsupported',
} as const;

/** Reminders come from the desktop program, the mobile wrapper or, in a browser, the server. */
export function ReminderRow() {
  const { t } = useI18n();
  const status = useAppStore(pushStatus);
  if (status === 'native' && !remindersSupported()) return null;
  if (status === 'native' || status === 'ok') return <ReminderTime status={status} />;
  return (
    <ListRow label={t('settings.reminder')} hint={t(missing[status])}>
      {status === 'needInstall' && (
        <Button variant="secondary" size="sm" onClick={() => navigate('/install')}>
          {t('install.short')}
        </Button>
      )}
    </ListRow>
  );
}

let isSending = false;

/** One request at a time. Changes made meanwhile are sent next, so that the last choice counts. */
async function sendReminder() {
  if (isSending) return;
  isSending = true;
  const { session, locale, setSettings, toast } = useAppStore.getState();
  const chosen = () => useAppStore.getState().settings.reminder;
  let sent: ReturnType<typeof chosen>;
  let result: Awaited<ReturnType<typeof enableWebPush>> | undefined;
  do {
    sent = chosen();
    const { on, h, m } = sent;
    result = on ? await enableWebPush(h, m) : void (await disableWebPush(h, m));
  } while (sent !== chosen() && useAppStore.getState().session === session);
  isSending = false;
  if (!result || useAppStore.getState().session !== session) return;
  if (result === 'ok') toast(translate(locale, 'native.reminderOn'), 'success');
  else {
    setSettings({ reminder: { on: false } });
    const reason = result === 'denied' ? 'settings.pushDenied' : 'settings.pushError';
    toast(translate(locale, reason), 'error');
  }
}

/** Milliseconds to wait while somebody types a time, so that only the finished one is sent. */
const typingPause = 1000;
let typing: ReturnType<typeof setTimeout> | undefined;

function ReminderTime({ status }: { status: 'native' | 'ok' }) {
  const { t } = useI18n();
  const { on, h, m } = useAppStore((state) => state.settings.reminder);

  const apply = (on: boolean, h: number, m: number, wait = 0) => {
    useAppStore.getState().setSettings({ reminder: { on, h, m } });
    clearTimeout(typing);
    // The desktop program or mobile wrapper reminds by itself, also while the page is closed.
    if (status === 'native') forwardReminder(on, h, m);
    else if (wait) typing = setTimeout(sendReminder, wait);
    else void sendReminder();
  };

  return (
    <>
      <ListRow label={t('settings.reminder')} hint={t('settings.reminderHint')}>
        {on && (
          <input
            type="time"
            className={styles.time}
            aria-label={t('settings.reminder')}
            // Not `value`: a redraw would put the stored time over one that is half typed.
            defaultValue={`${pad2(h)}:${pad2(m)}`}
            onInput={(event) => {
              const [hour, minute] = event.currentTarget.value.split(':').map(Number);
              if (hour !== undefined && minute !== undefined)
                apply(true, hour, minute, typingPause);
            }}
          />
        )}
        <Switch label={t('settings.reminder')} checked={on} onChange={(on) => apply(on, h, m)} />
      </ListRow>
      {on && status === 'ok' && <ReminderTest />}
    </>
  );
}

function ReminderTest() {
  const { t } = useI18n();
  const { run } = useOneRequest();
  const tell = (isSent: boolean) =>
    useAppStore.getState().toast(t(isSent ? 'settings.pushTestSent' : 'settings.pushError'));
  return (
    <ListRow
      label={t('settings.pushTest')}
      onClick={() => void run(testWebPush, tell, () => tell(false))}
    >
      <BellRing size={20} aria-hidden="true" />
    </ListRow>
  );
}
