import { call } from '../../core/api/call';
import { openLink } from '../../core/device/errands';
import type { SponsorAd } from '../../core/engine/server-config';
import { useAppStore } from '../../core/store';

/** How often an overlay goes to a sponsor, if there is one, in place of the page's own ads. */
export const sponsorShare = 0.75;

type Placement = Exclude<SponsorAd['placement'], 'both'>;

/** One of the sponsors for that place, by their weights. */
export function pickSponsor(
  placement: Placement,
  course: string | null | undefined,
): SponsorAd | undefined {
  const candidates = (useAppStore.getState().serverConfig?.sponsors ?? []).filter(
    ({ placement: wanted, courses }) =>
      (wanted === 'both' || wanted === placement) &&
      (courses.length === 0 || (!!course && courses.includes(course))),
  );
  const weightOf = ({ weight }: SponsorAd) => Math.max(1, weight || 1);
  let rest = Math.random() * candidates.reduce((sum, ad) => sum + weightOf(ad), 0);
  return candidates.find((ad) => {
    rest -= weightOf(ad);
    return rest <= 0;
  });
}

type AdEvent = { id: string; type: 'imp' | 'click' };

const windowMs = 600_000;
const seen = new Set<string>();
let unsent: AdEvent[] = [];
let isPlanned = false;

/** An impression counts once in each ten minutes of the clock. */
export function recordAdEvent(id: string, type: AdEvent['type']) {
  if (type === 'imp') {
    const key = `${id}:${Math.floor(Date.now() / windowMs)}`;
    if (seen.has(key)) return;
    seen.add(key);
  }
  unsent.push({ id, type });
  if (isPlanned) return;
  isPlanned = true;
  setTimeout(send, type === 'click' ? 200 : 4000);
}

function send() {
  const events = unsent;
  unsent = [];
  isPlanned = false;
  if (!useAppStore.getState().serverConfig) return;
  // What is lost is lost: nobody waits for it.
  call('POST /api/ads/events', { body: { events }, timeout: 8000 }).catch(() => {});
}

export function openSponsor({ id, url }: SponsorAd) {
  recordAdEvent(id, 'click');
  openLink(url);
}
