import { loadJson, saveJson } from '../../core/device/storage';
import { dayKey } from '../../core/engine/days';
import { isAdFree } from '../../core/engine/progress/summary';
import { rewardedSettings } from '../../core/rewarded-settings';
import { useAppStore } from '../../core/store';
import type { AppState } from '../../core/store/app-state';

const areAdsAllowed = ({ profile, serverConfig }: AppState) =>
  !isAdFree(profile) && serverConfig?.ads?.enabled !== false;

export const useAdsAllowed = () => useAppStore(areAdsAllowed);
export const adsAllowedNow = () => areAdsAllowed(useAppStore.getState());

const adHeartsKey = () => `ovx.adHearts.${dayKey(Date.now())}`;

/** Hearts earned today by watching ads in a session without a server. */
export function localAdHeartsToday(): number {
  return Number(loadJson<unknown>(adHeartsKey(), 0)) || 0;
}

export function countLocalAdHearts(hearts: number) {
  saveJson(adHeartsKey(), localAdHeartsToday() + hearts);
}

/** Today's rewarded ads: how many are left and what each brings. Undefined if none are offered. */
export function useRewardedAd() {
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  const serverConfig = useAppStore((state) => state.serverConfig);
  // Only to render again: localAdHeartsToday() isn't in the store, but it changes with `game`.
  useAppStore((state) => state.game);
  const { enabled, daily, hearts: per, seconds } = rewardedSettings({ serverConfig });
  if (!enabled || daily <= 0 || isAdFree(profile)) return undefined;
  const views = Math.ceil(daily / per);
  const left =
    session?.mode === 'server'
      ? (profile?.adViewsLeft ?? views)
      : Math.ceil(Math.max(0, daily - localAdHeartsToday()) / per);
  return { left, per, views, seconds };
}

export type RewardedAd = NonNullable<ReturnType<typeof useRewardedAd>>;
