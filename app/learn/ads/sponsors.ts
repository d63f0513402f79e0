import { call } from '../../core/api/call';
import { openLink } from '../../core/device/actions';
import type { SponsorAd } from '../../core/engine/server-config';
import { useAppStore } from '../../core/store';

/** The share of overlay ads that show a sponsor, if there is one, instead of a house ad. */
export const sponsorShare = 0.75;

type Placement = Exclude<SponsorAd['placement'], 'both'>;

/** A random sponsor for the place and the course; the weights are the chances. */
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

/** Sends the event soon. Impressions of a sponsor count once per ten-minute window of the clock. */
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
  // No retry: events that get lost just aren't counted.
  call('POST /api/ads/events', { body: { events }, timeout: 8000 }).catch(() => {});
}

export function openSponsor({ id, url }: SponsorAd) {
  recordAdEvent(id, 'click');
  openLink(url);
}
