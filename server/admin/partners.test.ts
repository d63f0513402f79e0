import { expect, test } from 'vitest';
import type { AdminAd, AdminOffer, Lead } from '../../app/core/engine/admin-panel';
import type { ServerConfig } from '../../app/core/engine/server-config';
import { monday } from '../test-server';
import { testAdmin } from './test-admin';

const empty = { ru: '', uz: '', en: '' };
const offer = {
  partner: 'OVX School',
  title: { ...empty, ru: 'С учителем' },
  text: empty,
  cta: { ru: 'Оставить заявку', uz: 'Ariza qoldirish', en: 'Apply' },
  courses: ['python'],
  audience: [],
  priceNote: '30 000 сум',
  active: true,
};
const ad = {
  sponsor: 'Varaq',
  title: 'Книга на каждую поездку',
  text: '',
  cta: '',
  url: 'https://varaq.example/',
  image: '',
  video: '',
  color: '#2CC5B4',
  placement: 'both',
  courses: [],
  startsAt: null,
  endsAt: null,
  weight: 1,
  active: true,
};

test('a request is found behind a thousand later ones', async () => {
  const { admin } = await testAdmin(({ db }) => {
    for (let i = 0; i <= 1000; i++) {
      db.run(
        `INSERT INTO leads (id, createdAt, kind, name, phone) VALUES (?, ?, 'partner', ?, '+998901234567')`,
        ...[`l${i}`, monday + i, i === 0 ? 'Anna' : 'Made up'],
      );
    }
  });
  const read = (query: string) => admin<{ items: Lead[]; more: boolean }>('GET', `leads?${query}`);
  expect(await read('')).toMatchObject({ items: { length: 1000 }, more: true });
  expect(await read('kind=partner&page=1')).toMatchObject({
    items: [{ name: 'Anna' }],
    more: false,
  });
});

test('an offer is written, changed and deleted; its requests outlive it', async () => {
  const { admin, call, rows } = await testAdmin();
  const offers = async () => (await admin<{ items: AdminOffer[] }>('GET', 'offers')).items;
  const shown = async () => (await call<ServerConfig>('GET', '/api/config')).offers;
  await admin('POST', 'offers', { ...offer, id: 'o1', leads: 99, sort: 7 });
  const [saved] = await offers();
  expect(saved).toMatchObject({ ...offer, leads: 0, sort: 0 });
  expect(saved!.id).not.toBe('o1');
  // Learners never see what the partner pays.
  expect(await shown()).toEqual([expect.not.objectContaining({ priceNote: offer.priceNote })]);

  const person = { name: '=Анна()', phone: '90 123 45 67', consent: true, kind: 'partner' };
  await call('POST', '/api/leads', { ...person, offerId: saved!.id });
  await admin('PATCH', `offers/${saved!.id}`, { ...saved, text: { ...empty, ru: 'Два раза' } });
  expect((await offers())[0]).toMatchObject({ leads: 1, text: { ru: 'Два раза' } });
  // What is written in one language leaves a colleague's text in another as it is.
  await admin('PATCH', `offers/${saved!.id}`, { text: { uz: 'Ikki marta' }, active: false });
  expect((await offers())[0]!.text).toEqual({ ...empty, ru: 'Два раза', uz: 'Ikki marta' });
  expect(await shown()).toEqual([]);

  await admin('DELETE', `offers/${saved!.id}`);
  expect(await offers()).toEqual([]);
  const { items } = await admin<{ items: Lead[] }>('GET', 'leads?status=new&kind=partner');
  expect(items).toEqual([
    expect.objectContaining({ name: '=Анна()', phone: '+998901234567', partner: 'OVX School' }),
  ]);
  await admin('PATCH', `leads/${items[0]!.id}`, { status: 'won' });
  await admin('PATCH', `leads/${items[0]!.id}`, { note: 'Перезвонить Анне' });
  // Written by somebody who hasn't read what a colleague has noted.
  const blind = { note: 'Не отвечает', seenNote: '' };
  expect(await admin('PATCH', `leads/${items[0]!.id}`, blind)).toBe('409 changed');
  expect(await admin('GET', 'leads?status=new')).toEqual({ items: [], more: false });
  expect(await admin('GET', 'leads?kind=')).toMatchObject({
    items: [{ status: 'won', note: 'Перезвонить Анне' }],
  });
  const log = rows<{ action: string; detail: string }>('SELECT action, detail FROM staffLog');
  expect(log.map(({ action }) => action)).toEqual([
    'offer.create',
    'offer.update',
    'offer.update',
    'offer.delete',
    'lead.update',
    'lead.update',
  ]);
  expect(log.at(-1)!.detail).toBe('{"field":"note"}');

  expect(await admin('POST', 'offers', { ...offer, partner: ' ' })).toBe('400 badRequest');
  expect(await admin('PATCH', `leads/${items[0]!.id}`, { status: 'gone' })).toBe('400 badRequest');
  expect(await admin('PATCH', 'leads/l0', { note: '' })).toBe('404 notFound');
});

test('a picture is kept as long as an ad or a school shows it', async () => {
  const { admin, rows } = await testAdmin();
  const image = `data:image/png;base64,${Buffer.from('89504e470d0a1a0a', 'hex').toString('base64')}`;
  const pictures = () => rows('SELECT id FROM pictures').length;
  const idIn = async (list: string) =>
    (await admin<{ items: { id: string }[] }>('GET', list)).items[0]!.id;
  await admin('POST', 'schools', { name: 'Varaq' });
  const school = `schools/${await idIn('schools')}`;
  await admin('PATCH', school, { logo: image });
  await admin('POST', 'ads', { ...ad, image });
  await admin('DELETE', `ads/${await idIn('ads')}`);
  expect(pictures()).toBe(1);
  await admin('PATCH', school, { logo: null });
  expect(pictures()).toBe(0);
  await admin('POST', 'ads', { ...ad, image });
  await admin('DELETE', `ads/${await idIn('ads')}`);
  expect(pictures()).toBe(0);
});

test('an ad runs until it is paused, and is counted', async () => {
  const { admin, call } = await testAdmin();
  const ads = async () => (await admin<{ items: AdminAd[] }>('GET', 'ads')).items;
  const today = { ...ad, startsAt: monday - 1, endsAt: monday + 1 };
  await admin('POST', 'ads', today);
  const [{ id } = { id: '' }] = await ads();
  const seen = (type: string) => ({ id, type });
  await call('POST', '/api/ads/events', { events: [seen('imp'), seen('imp'), seen('click')] });
  expect((await ads())[0]).toMatchObject({ ...today, impressions: 2, clicks: 1 });

  const running = async () => (await call<ServerConfig>('GET', '/api/config')).sponsors!.length;
  expect(await running()).toBe(1);
  await admin('PATCH', `ads/${id}`, { active: false });
  expect(await running()).toBe(0);
  await admin('DELETE', `ads/${id}`);
  expect(await ads()).toEqual([]);

  for (const wrong of [
    { url: 'https://' },
    { url: 'http://varaq.example' },
    { title: ' К ' },
    { video: 'https://a.example/мой ролик.mp4' },
    { weight: 0 },
    { placement: 'everywhere' },
    { color: 'red' },
    { image: 'data:image/svg+xml;base64,PHN2Zy8+' },
  ]) {
    expect(await admin('POST', 'ads', { ...ad, ...wrong }), JSON.stringify(wrong)).toBe(
      '400 badRequest',
    );
  }
});

test('an offer and an ad whose answers got lost are made once', async () => {
  const { admin, rows } = await testAdmin();
  const request = 'sent-again';
  for (let i = 0; i < 2; i++) {
    await admin('POST', 'offers', { ...offer, request });
    await admin('POST', 'ads', { ...ad, request });
  }
  await admin('POST', 'offers', { ...offer, request: 'another-one' });
  expect((await admin<{ items: [] }>('GET', 'offers')).items).toHaveLength(2);
  expect((await admin<{ items: [] }>('GET', 'ads')).items).toHaveLength(1);
  expect(rows('SELECT action FROM staffLog')).toHaveLength(3);
});
