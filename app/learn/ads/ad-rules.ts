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

/** Hearts that films have brought today in sessions without a server. */
export function localAdHeartsToday(): number {
  return Number(loadJson<unknown>(adHeartsKey(), 0)) || 0;
}

export function countLocalAdHearts(hearts: number) {
  saveJson(adHeartsKey(), localAdHeartsToday() + hearts);
}

/** The film that brings hearts, or nothing where there is none. */
export function useRewardedAd() {
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  const serverConfig = useAppStore((state) => state.serverConfig);
  // The day's count on the device isn't in the store, but it changes with the hearts.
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
