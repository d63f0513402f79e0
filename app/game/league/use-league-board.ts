import { useMemo } from 'react';
import { call } from '../../core/api/call';
import { localBackend } from '../../core/api/local-backend';
import type { LeagueBoard, LeagueScope } from '../../core/engine/calls';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useReloadAfter } from '../use-reload-after';
import { sendWaiting } from './send-waiting';

/** The table of a tab. No `board` while it loads, nor for class and friends without a server. */
export function useLeagueBoard(scope: LeagueScope): { board?: LeagueBoard; waiting: boolean } {
  const profile = useAppStore((state) => state.profile);
  const game = useAppStore((state) => state.game);
  const locale = useAppStore((state) => state.locale);
  const now = useAppStore((state) => state.now);
  const isOnServer = useAppStore((state) => state.session?.mode === 'server');
  const key = isOnServer ? `${scope} ${locale}` : undefined;
  const { data, waiting, retry } = useFetched(key, async () => {
    await sendWaiting();
    const answer = await call('GET /api/leaderboard', { query: { scope, locale } });
    if (scope === 'league' && profile) localBackend.keepLeague(profile.id, answer.tier);
    return answer;
  });
  useReloadAfter(data?.endsAt, retry);
  const isOnDevice = scope === 'league' && !data && !waiting;
  const own = useMemo(
    () =>
      isOnDevice && profile ? localBackend.leaderboard(game, profile, locale, now) : undefined,
    [isOnDevice, game, profile, locale, now],
  );
  // While the table is fetched again, the old one stays.
  return { board: data ?? own, waiting: waiting && !data };
}
