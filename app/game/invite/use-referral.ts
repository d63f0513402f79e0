import { useEffect, useState } from 'react';
import { call } from '../../core/api/call';
import { siteUrl } from '../../core/device/page-config';
import type { ReferralInfo } from '../../core/engine/calls';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useAppStore } from '../../core/store';

/** Without the server's answer only `code` and `link` are known. Both may be empty. */
type Referral = Pick<ReferralInfo, 'code' | 'link'> & Partial<ReferralInfo>;

/**
 * Undefined until the first answer. Every sync brings a new profile object, and then the friends'
 * progress is fetched again; the old answer stays until the new one comes.
 */
export function useReferral(): Referral | undefined {
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  const [answer, setAnswer] = useState<ReferralInfo | 'failed'>();
  const isOnServer = session?.mode === 'server';

  useEffect(() => {
    if (!isOnServer) return undefined;
    let isLate = false;
    call('GET /api/referral').then(
      (info) => isLate || setAnswer(info),
      () => isLate || setAnswer((before) => before ?? 'failed'),
    );
    return () => {
      isLate = true;
    };
  }, [session, profile]);

  if (isOnServer && answer !== 'failed') return answer;
  const code = profile?.referralCode ?? '';
  return { code, link: code && `${siteUrl()}/r/${code}`, ...(!isOnServer && { invited: [] }) };
}

/** Lessons that a friend has to finish. */
export function useLessonsNeeded(): number {
  return useAppStore(
    (state) => state.serverConfig?.referral?.lessons ?? gameConfig.referralLessons,
  );
}
