import { useAppStore } from '../../core/store';
import { openAdOverlay } from './ad-request';
import { adsAllowedNow } from './ad-rules';
import { pickSponsor, sponsorShare } from './sponsors';

const seconds = 5;
const longestWait = 1000;

const loadOverlay = () => import('./ad-overlay');

/** Leaves the session: to its usual exit, or to the screen that the learner chose in the ad. */
type GoOn = (wayOn?: string) => void;

let returns = 0;
/** What to call after the ad that is loading or open; undefined without such an ad. */
let next: GoOn | undefined;

/** Calls `goOn`. Every second time since the page was loaded, an ad is shown first. */
export function showInterstitialThen(goOn: GoOn) {
  // A second press, or a link from outside the app, while an ad is on: the latest `goOn` counts.
  if (next) {
    next = goOn;
    return;
  }
  returns += 1;
  if (!adsAllowedNow()) {
    goOn();
  } else if (returns % 2 === 1) {
    goOn();
    loadOverlay().catch(() => {}); // only a preload: showAd() tries again
  } else {
    next = goOn;
    showAd()
      .catch(() => undefined) // nobody waits for an ad that doesn't come
      .then((wayOn) => {
        const last = next!;
        next = undefined;
        last(wayOn);
      });
  }
}

async function showAd(): Promise<string | undefined> {
  const isLate = new Promise<never>((_, reject) => {
    setTimeout(reject, longestWait);
  });
  await Promise.race([loadOverlay(), isLate]);
  const { profile } = useAppStore.getState();
  const sponsor =
    Math.random() < sponsorShare ? pickSponsor('interstitial', profile?.course) : undefined;
  const { wayOn } = await openAdOverlay({ kind: 'interstitial', seconds, sponsor });
  return wayOn;
}
