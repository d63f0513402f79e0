import { platformDayStart } from './clock';
import type { Server } from './server';

/** Hearts that the user can still get today by watching ads. */
export function adHeartsLeft(server: Server, userId: string): number {
  const given = server.db.get<{ hearts: number }>(
    'SELECT total(hearts) AS hearts FROM adRewards WHERE userId = ? AND claimedAt >= ?',
    userId,
    platformDayStart(server.now()),
  )!.hearts;
  return Math.max(0, server.settings.rewardedDailyHearts - given);
}

export function adViewsLeft(server: Server, userId: string): number {
  return Math.ceil(adHeartsLeft(server, userId) / heartsPerAd(server));
}

export function heartsPerAd({ settings }: Pick<Server, 'settings'>): number {
  return Math.max(1, settings.rewardedHearts);
}
