import { afterEach, expect, test, vi } from 'vitest';
import { newProfile, type Profile } from '../../core/engine/account/profile';
import type { PartnerOffer, SponsorAd } from '../../core/engine/server-config';
import { createBrowser } from '../../core/store/test-page';
import { countDown } from './countdown';
import { findOffer } from './partner-offer';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const adult: Profile = { ...newProfile, id: 'u1', name: 'Anna', ageGroup: 'adults' };
const sponsor = (id: string, more: Partial<SponsorAd> = {}): SponsorAd => ({
  ...{ id, sponsor: id, title: id, url: 'https://a.example', placement: 'both', courses: [] },
  ...more,
});

/** The ads of a page that has just been loaded. */
async function openPage(profile = adult, config = {}) {
  await createBrowser().open({ api: '' });
  const { useAppStore } = await import('../../core/store');
  useAppStore.setState({ profile, serverConfig: config });
  return {
    ...(await import('./sponsors')),
    ...(await import('./interstitial')),
  };
}

test('sponsors are shown by their weights, each in its place and course', async () => {
  const { pickSponsor } = await openPage(adult, {
    sponsors: [
      sponsor('one', { weight: 1 }),
      sponsor('three', { weight: 3, placement: 'banner' }),
      sponsor('six', { weight: 6, courses: ['python'] }),
    ],
  });
  const shares = (...where: Parameters<typeof pickSponsor>) => {
    const found: Record<string, number> = {};
    for (let draw = 0; draw < 1000; draw++) {
      vi.spyOn(Math, 'random').mockReturnValue((draw + 0.5) / 1000);
      const { id } = pickSponsor(...where)!;
      found[id] = (found[id] ?? 0) + 1;
    }
    return found;
  };
  expect(shares('banner', 'python')).toEqual({ one: 100, three: 300, six: 600 });
  expect(shares('banner', 'web')).toEqual({ one: 250, three: 750 });
  expect(shares('rewarded', null)).toEqual({ one: 1000 });
});

test('a sponsor counts once in ten minutes, and a click waits for no sending of its own', async () => {
  const { recordAdEvent } = await openPage();
  vi.useFakeTimers({ now: 600_000 * 1000 - 5000 });
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    const { events } = JSON.parse(body);
    sent.push(events.map(({ id, type }: Record<string, string>) => `${type} ${id}`).join(', '));
    return new Response(null, { status: 204 });
  });
  for (const id of ['a', 'b', 'a']) recordAdEvent(id, 'imp');
  vi.advanceTimersByTime(3000);
  recordAdEvent('a', 'click');
  vi.advanceTimersByTime(900);
  expect(sent).toEqual([]);
  vi.advanceTimersByTime(200);
  recordAdEvent('b', 'click');
  vi.advanceTimersByTime(200);
  // Enters the next ten-minute window of the clock.
  vi.advanceTimersByTime(1000);
  recordAdEvent('a', 'imp');
  vi.advanceTimersByTime(4000);
  expect(sent).toEqual(['imp a, imp b, click a', 'click b', 'imp a']);
});

test('children, guests and whoever has no ads go on from every session at once', async () => {
  const cases: Parameters<typeof openPage>[] = [
    [{ ...adult, ageGroup: 'kids' }],
    [{ ...adult, guest: true }],
    [adult, { ads: { enabled: false } }],
  ];
  for (const [profile, config] of cases) {
    const { showInterstitialThen } = await openPage(profile, config);
    const goOn = vi.fn();
    for (let n = 0; n < 4; n++) showInterstitialThen(goOn);
    expect(goOn).toHaveBeenCalledTimes(4);
  }
});

test('a hidden page’s time doesn’t count', () => {
  vi.useFakeTimers();
  const page = Object.assign(new EventTarget(), { hidden: false });
  vi.stubGlobal('document', page);
  const hide = (hidden: boolean) => {
    page.hidden = hidden;
    page.dispatchEvent(new Event('visibilitychange'));
  };
  let left = 15_000;
  countDown(15, (ms) => {
    left = ms;
  });
  vi.advanceTimersByTime(6100);
  hide(true);
  vi.advanceTimersByTime(5000);
  hide(false);
  expect(left).toBe(8900);
  vi.advanceTimersByTime(8750);
  expect(left).toBeGreaterThan(0);
  vi.advanceTimersByTime(250);
  expect(left).toBe(0);
});

test('an offer goes to the ages and courses that it names, and to children only by name', () => {
  const words = { ru: '', uz: '', en: '' };
  const offer = (id: string, more: Partial<PartnerOffer>): PartnerOffer => ({
    ...{ id, partner: '', title: words, text: words, cta: words, courses: [], audience: [] },
    ...more,
  });
  const offers = [
    offer('web', { courses: ['web'] }),
    offer('teens', { audience: ['teens'] }),
    offer('kids', { audience: ['kids'] }),
    offer('all', {}),
  ];
  const found = (ageGroup: Profile['ageGroup'], course?: string) =>
    findOffer(offers, { ...adult, ageGroup }, course)?.id;
  expect([found('adults', 'web'), found('adults', 'python'), found('adults')]).toEqual([
    ...['web', 'all', 'all'],
  ]);
  expect([found('teens', 'python'), found('kids', 'web'), found(null)]).toEqual([
    ...['teens', 'kids', 'all'],
  ]);
});
