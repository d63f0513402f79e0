import { expect, test } from 'vitest';
import type { ServerConfig } from '../../app/core/engine/server-config';
import { keepPicture } from '../data/pictures';
import { openServer } from '../data/server';
import { monday, testFolder, testServer } from '../test-server';
import { addOffer, type Offer } from './offers';
import { addSponsor, type Sponsor } from './sponsors';

const sponsor: Sponsor = {
  ...{ sponsor: 'Varaq', title: 'Книги', text: '', cta: '', url: 'https://varaq.example' },
  ...{ picture: null, video: '', color: '#2CC5B4', placement: 'both', courses: [], weight: 1 },
  ...{ startsAt: null, endsAt: null, active: true },
};
const words = { ru: 'Курс', uz: 'Kurs', en: 'Course' };
const offer: Offer = {
  ...{ partner: 'OVX School', title: words, text: words, cta: words, courses: [], audience: [] },
  ...{ priceNote: '', active: true, sort: 0 },
};
const png = Buffer.from('89504e470d0a1a0a00000000', 'hex');

/** A server with sponsors and offers. `rows` reads its tables. */
async function withPartners(settings = {}) {
  const data = testFolder();
  const entered = openServer({ data }, { now: () => monday });
  const picture = keepPicture(entered, png)!;
  const varaq = addSponsor(entered, { ...sponsor, picture });
  addSponsor(entered, { ...sponsor, active: false });
  addSponsor(entered, { ...sponsor, endsAt: monday - 1 });
  addSponsor(entered, { ...sponsor, startsAt: monday + 1 });
  const second = addOffer(entered, { ...offer, sort: 2 });
  const first = addOffer(entered, { ...offer, sort: 1, priceNote: 'secret' });
  const paused = addOffer(entered, { ...offer, active: false });
  await entered.db.close();
  const server = testServer({ data, site: 'https://learn.example/', ...settings });
  const rows = async (sql: string) => {
    const { db } = openServer({ data });
    const found = db.all(sql);
    await db.close();
    return found;
  };
  return { ...server, rows, varaq, first, second, paused };
}

test('pages hear of today’s sponsors and offers, and nothing of what they pay', async () => {
  const { app, call, varaq, first, second } = await withPartners();
  const { sponsors, offers } = await call<ServerConfig>('GET', '/api/config');
  expect(sponsors!.map(({ id }) => id)).toEqual([varaq]);
  expect(offers!.map(({ id }) => id)).toEqual([first, second]);
  expect(JSON.stringify(offers)).not.toContain('secret');

  const { image } = sponsors![0]!;
  expect(image).toMatch(/^https:\/\/learn\.example\/pictures\/\w+$/);
  const shown = await app.inject(new URL(image!).pathname);
  expect(shown.rawPayload).toEqual(png);
  expect(shown.headers['content-type']).toBe('image/png');
  expect(keepPicture(openServer({ data: testFolder() }), Buffer.from('<svg>'))).toBeUndefined();
});

test('an administrator can leave out sponsors and offers', async () => {
  const { call } = await withPartners({ sponsorsEnabled: false, offersEnabled: false });
  expect(await call('GET', '/api/config')).toMatchObject({ sponsors: [], offers: [] });
});

test('what is seen of sponsors is counted by day', async () => {
  const { call, clock, rows, varaq } = await withPartners();
  const seen = (...types: string[]) =>
    call('POST', '/api/ads/events', { events: types.map((type) => ({ id: varaq, type })) });
  await seen('imp', 'click');
  await seen('imp');
  expect(await call('POST', '/api/ads/events', { events: [{ id: 'gone', type: 'imp' }] })).toBe(
    undefined,
  );
  clock.now += 86_400_000;
  await seen('imp');
  expect(await rows('SELECT day, impressions, clicks FROM sponsorDays')).toEqual([
    { day: '2026-03-02', impressions: 2, clicks: 1 },
    { day: '2026-03-03', impressions: 1, clicks: 0 },
  ]);
  // A whole school may look, but nobody clicks like that.
  const often = (type: string) => Array<string>(50).fill(type);
  for (let i = 0; i < 10; i++) expect(await seen(...often('imp'))).toBeUndefined();
  await seen(...often('click'));
  expect(await seen(...often('click'))).toBe('429 tooMany');
});

test('a partner hears of somebody once a day, and only with their consent', async () => {
  const { call, clock, rows, first, paused } = await withPartners();
  const lead = {
    ...{ kind: 'partner', offerId: first, name: ' Anna ', phone: '90 123 45 67' },
    ...{ consent: true, course: 'python', city: 'Самарканд' },
  };
  const send = (changed = {}) => call('POST', '/api/leads', { ...lead, ...changed });
  expect(await send({ consent: false })).toBe('400 badRequest');
  expect(await send({ phone: '12' })).toBe('400 badPhone');
  expect(await send({ name: ' A ' })).toBe('400 nameRequired');
  expect(await send({ offerId: paused })).toBe('404 notFound');
  expect(await send()).toBeUndefined();
  expect(await send({ phone: '+998901234567' })).toBeUndefined();
  clock.now += 86_400_000;
  await send({ city: undefined });
  const kept = { partner: 'OVX School', name: 'Anna', phone: '+998901234567', status: 'new' };
  expect(await rows('SELECT partner, name, phone, status, city FROM leads')).toEqual([
    { ...kept, city: 'Самарканд' },
    { ...kept, city: null },
  ]);
});
