import { useAppStore } from '../../core/store';
import { openAdOverlay } from './ad-request';
import { adsAllowedNow } from './ad-rules';
import { pickSponsor, sponsorShare } from './sponsors';

const seconds = 5;
const longestWait = 1000;

const loadOverlay = () => import('./ad-overlay');

let returns = 0;
let isOpening = false;

/** Every second return from a session since the page was loaded leads past an ad. */
export function showInterstitialThen(goOn: () => void) {
  // A second press while the ad is on its way.
  if (isOpening) return;
  returns += 1;
  if (!adsAllowedNow()) {
    goOn();
  } else if (returns % 2 === 1) {
    goOn();
    loadOverlay().catch(() => {}); // the next return asks again
  } else {
    isOpening = true;
    showAd()
      .catch(() => {}) // nobody waits for an ad that doesn't come
      .then(() => {
        isOpening = false;
        goOn();
      });
  }
}

async function showAd() {
  const isLate = new Promise<never>((_, reject) => {
    setTimeout(reject, longestWait);
  });
  await Promise.race([loadOverlay(), isLate]);
  const { profile } = useAppStore.getState();
  const sponsor =
    Math.random() < sponsorShare ? pickSponsor('interstitial', profile?.course) : undefined;
  await openAdOverlay({ kind: 'interstitial', seconds, sponsor });
}
