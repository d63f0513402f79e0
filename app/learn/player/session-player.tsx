import { useState } from 'react';
import { isGuest } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { hasScreen, navigate } from '../../ui/router';
import { showInterstitialThen } from '../ads/interstitial';
import { OutOfHeartsSheet } from '../hearts/out-of-hearts-sheet';
import { ResultScreen } from '../result/result-screen';
import type { SessionConfig } from '../session/session-config';
import { useHostHooks } from '../session/use-host-hooks';
import { useSession } from '../session/use-session';
import { SessionPage } from './session-page';

function exitPath(kind: SessionConfig['kind']): string {
  if (kind === 'lesson' && isGuest(useAppStore.getState().profile)) return '/guest/save';
  const isPractice = kind !== 'lesson' && kind !== 'test';
  return isPractice && hasScreen('/practice') ? '/practice' : '/learn';
}

/** Plays any session from its first step to its result. */
export function SessionPlayer({ cfg }: { cfg: SessionConfig }) {
  const { t } = useI18n();
  const session = useSession(cfg);
  // Where it leads, while the question stands whether to leave.
  const [quitting, setQuitting] = useState<string>();
  const exit = () => navigate(quitting ?? exitPath(cfg.kind), { replace: true });
  const quit = (wayOn = exitPath(cfg.kind)) => setQuitting(wayOn);
  const leaveResult = () => showInterstitialThen(exit);
  useHostHooks(session.summary ? leaveResult : quit);

  if (session.summary)
    return <ResultScreen cfg={cfg} summary={session.summary} onDone={leaveResult} />;
  return (
    <>
      <SessionPage cfg={cfg} session={session} onQuit={() => quit()} />
      <ConfirmDialog
        open={quitting !== undefined}
        title={t('lesson.quitTitle')}
        text={t('lesson.quitText')}
        confirm={t('lesson.quit')}
        cancel={t('lesson.stay')}
        danger
        onConfirm={exit}
        onCancel={() => setQuitting(undefined)}
      />
      <OutOfHeartsSheet open={session.outOfHearts} onContinue={session.goOn} onQuit={exit} />
    </>
  );
}
