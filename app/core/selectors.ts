import { useMemo } from 'react';
import type { AuthorsOutlines } from './catalog/outlines';
import { roleMayOpenCourse } from './engine/learn/access';
import { canBuyCoins } from './engine/progress/shop';
import { type GameSummary, gameSummary } from './engine/progress/summary';
import { useAppStore } from './store';
import { authorsOutlines } from './store/app-state';

/** Cached, because several components of one screen ask for the same summary. */
let latest: { of: unknown[]; summary: GameSummary } | undefined;

function sharedSummary(...of: Parameters<typeof gameSummary>): GameSummary {
  if (!latest?.of.every((part, i) => part === of[i])) latest = { of, summary: gameSummary(...of) };
  return latest.summary;
}

/** Updated at least once a minute, to keep hearts, boosts and due mistakes correct. */
export function useGameSummary(): GameSummary {
  const game = useAppStore((state) => state.game);
  const profile = useAppStore((state) => state.profile);
  const now = useAppStore((state) => state.now);
  const regenMin = useAppStore((state) => state.serverConfig?.heartRegenMin);
  return sharedSummary(game, profile, now, regenMin);
}

/** The outlines of the loaded authors' courses, for code that counts lessons. */
export function useAuthorsOutlines(): AuthorsOutlines {
  const studio = useAppStore((state) => state.studio);
  return useMemo(() => authorsOutlines(studio), [studio]);
}

/** What the signed-in person may open and buy. */
export function useCourseAccess() {
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  const serverConfig = useAppStore((state) => state.serverConfig);
  return useMemo(() => {
    const allowed = (courseId: string) => roleMayOpenCourse(profile?.role, courseId);
    return {
      allowed,
      lessonLocked: (courseId: string, _lesson: number) => !allowed(courseId),
      examLocked: (courseId: string) => !allowed(courseId),
      canBuyCoins: canBuyCoins(session, profile),
      coinPacks: serverConfig?.shop?.coinPacks ?? [],
    };
  }, [session, profile, serverConfig]);
}
