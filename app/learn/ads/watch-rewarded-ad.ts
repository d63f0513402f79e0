import { ApiError } from '../../core/api/api-client';
import { call } from '../../core/api/call';
import { platformName } from '../../core/device/page-config';
import type { ErrorCode } from '../../core/engine/refusals';
import { rewardedSettings } from '../../core/rewarded-settings';
import { useAppStore } from '../../core/store';
import { pluralForm, type TextKey, translate } from '../../core/text';
import type { TextValues } from '../../core/text-lookup';
import { navigate } from '../../ui/router';
import { openAdOverlay, useAdOverlay } from './ad-request';
import { countLocalAdHearts, localAdHeartsToday } from './ad-rules';
import { pickSponsor, sponsorShare } from './sponsors';

const claimTries = 4;
const betweenTries = 1500;

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function tell(kind: 'success' | 'error' | 'info', key: TextKey, values?: TextValues) {
  const { locale, toast } = useAppStore.getState();
  toast(translate(locale, key, values), kind);
}

const isNetwork = (error: unknown) => !(error instanceof ApiError) || error.code === 'network';

const reasons: { [Code in ErrorCode]?: ['error' | 'info', TextKey] } = {
  adLimit: ['error', 'hearts.adLimitReached'],
  heartsFull: ['info', 'hearts.full'],
  unlimited: ['info', 'hearts.unlimited'],
  adsDisabled: ['error', 'ads.unavailable'],
  network: ['error', 'errors.network'],
  tooMany: ['error', 'errors.tooMany'],
};

function tellWhy(error: unknown) {
  const code = isNetwork(error) ? 'network' : (error as ApiError).code;
  tell(...((Object.hasOwn(reasons, code) && reasons[code]) || ['error', 'ads.claimFailed']));
}

function tellReward(hearts: number) {
  const { locale } = useAppStore.getState();
  // A no-break space keeps the number and its word in one line.
  const n = `${hearts}\u00a0${pluralForm(locale, 'heart', hearts)}`;
  tell('success', 'ads.rewardDone', { n });
}

/** Shows a rewarded ad and adds its hearts. Resolves to their number, 0 without a reward. */
export async function watchRewardedAd(): Promise<number> {
  const { session } = useAppStore.getState();
  if (!session || useAdOverlay.getState().isWatching) return 0;
  useAdOverlay.setState({ isWatching: true, isAwaited: true });
  try {
    await import('./ad-overlay');
    return await (session.mode === 'server' ? watchForServer() : watchOnDevice());
  } catch (error) {
    tellWhy(error);
    return 0;
  } finally {
    useAdOverlay.setState({ isWatching: false, isAwaited: false });
  }
}

function chooseCreative() {
  const state = useAppStore.getState();
  const { yandexDesktop: desktop, yandexTouch: touch } = rewardedSettings(state);
  if (platformName() === 'web' && (desktop || touch)) {
    return { source: 'yandex', yandex: { desktop, touch } } as const;
  }
  const sponsor =
    Math.random() < sponsorShare ? pickSponsor('rewarded', state.profile?.course) : undefined;
  return sponsor ? ({ source: 'sponsor', sponsor } as const) : ({ source: 'house' } as const);
}

/** Shows the ad. Lessons wait (`isAwaited`) only until it closes, not until the hearts arrive. */
async function show(request: Omit<Parameters<typeof openAdOverlay>[0], 'kind'>) {
  const { isEarned, wayOn } = await openAdOverlay({ kind: 'rewarded', ...request });
  useAdOverlay.setState({ isAwaited: false });
  if (wayOn) navigate(wayOn);
  return isEarned;
}

async function watchForServer(): Promise<number> {
  const { session, pending, sync } = useAppStore.getState();
  const isSame = () => useAppStore.getState().session === session;
  // The server must know of the lost hearts before it gives new ones.
  if (pending.length > 0) await sync(true);
  const { source, ...creative } = chooseCreative();
  const sponsor = 'sponsor' in creative ? creative.sponsor : undefined;
  const ticket = await call('POST /api/ads/reward/start', {
    body: { source, ...(sponsor && { creative: sponsor.id }) },
  }).catch((error) => {
    // The sync brings the profile, which says how many ads are left today.
    if (error instanceof ApiError && error.code === 'adLimit') void sync(true);
    throw error;
  });
  const startedAt = performance.now();
  const { seconds } = ticket;
  if (!isSame() || !(await show({ ...creative, seconds, hearts: ticket.hearts }))) return 0;
  const rest = seconds * 1000 - (performance.now() - startedAt);
  // The network's films can be shorter than `seconds`, and the server refuses earlier claims.
  if (rest > 0) await sleep(rest + 300);
  const hearts = await claim(ticket.token, isSame);
  if (!isSame()) return 0;
  // The hearts come only with the synced progress, so a failed sync is tried once more.
  if (!(await sync(true)) && isSame()) {
    await sleep(betweenTries);
    await sync(true);
  }
  tellReward(hearts);
  return hearts;
}

async function claim(token: string, isSame: () => boolean): Promise<number> {
  for (let tries = 1; ; tries += 1) {
    try {
      return (await call('POST /api/ads/reward/claim', { body: { token } })).hearts;
    } catch (error) {
      const mayPass = isNetwork(error) || (error as ApiError).code === 'tooEarly';
      if (!mayPass || tries === claimTries || !isSame()) throw error;
      await sleep(betweenTries);
    }
  }
}

async function watchOnDevice(): Promise<number> {
  const { seconds, hearts: per, daily } = rewardedSettings(useAppStore.getState());
  const hearts = Math.min(per, daily - localAdHeartsToday());
  if (hearts <= 0) {
    tell('error', 'hearts.adLimitReached');
    return 0;
  }
  const { source: _, ...creative } = chooseCreative();
  if (!(await show({ ...creative, seconds, hearts }))) return 0;
  countLocalAdHearts(hearts);
  useAppStore.getState().dispatch({ t: 'hearts', delta: hearts, reason: 'ad' });
  tellReward(hearts);
  return hearts;
}
