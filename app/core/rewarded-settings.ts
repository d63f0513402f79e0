import { gameConfig } from './engine/progress/game-config';
import type { AppState } from './store/app-state';

/** Whether there are rewarded ads, and what they bring: as set on the server, or by default. */
export function rewardedSettings({ serverConfig }: Pick<AppState, 'serverConfig'>) {
  const { enabled, rewarded } = serverConfig?.ads ?? {};
  const { adReward } = gameConfig;
  return {
    enabled: enabled !== false && rewarded?.enabled !== false,
    seconds: rewarded?.seconds ?? adReward.seconds,
    hearts: Math.max(1, rewarded?.hearts ?? adReward.hearts),
    daily: rewarded?.daily ?? adReward.dailyHearts,
    yandexDesktop: rewarded?.yandexDesktop,
    yandexTouch: rewarded?.yandexTouch,
  };
}
