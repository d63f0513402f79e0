import { useAppStore } from '../../core/store';
import { openAdOverlay } from './ad-request';
import { adsAllowedNow } from './ad-rules';
import { pickSponsor, sponsorShare } from './sponsors';

const seconds = 5;
const longestWait = 1000;

const loadOverlay = () => import('./ad-overlay');

/** Leads home, or to the screen that was opened from the ad. */
type GoOn = (wayOn?: string) => void;

let returns = 0;
/** What follows the ad that is on its way or open. */
let next: GoOn | undefined;

/** Every second return from a session since the page was loaded leads past an ad. */
export function showInterstitialThen(goOn: GoOn) {
  // A second press, or the daily reminder's: there is one ad, and the last wish counts.
  if (next) {
    next = goOn;
    return;
  }
  returns += 1;
  if (!adsAllowedNow()) {
    goOn();
  } else if (returns % 2 === 1) {
    goOn();
    loadOverlay().catch(() => {}); // the next return asks again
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
