import { Readable } from 'node:stream';
import { Type } from 'typebox';
import { expect, test } from 'vitest';
import { Answer } from './http/answer';
import { externalRoute } from './route';
import { routes } from './routes';
import { changeSettings } from './settings';
import { testServer } from './test-server';

test('a query is checked, with its numbers read as numbers', async () => {
  const seen: unknown[] = [];
  const query = Type.Object({
    lang: Type.Enum(['ru', 'uz', 'en']),
    draft: Type.Optional(Type.Literal(1)),
  });
  const play = externalRoute(
    'GET',
    '/api/studio/play/:id',
    (_, call) => {
      seen.push([call.params.id, call.query.lang, call.query.draft]);
      return new Answer('{}', 'application/json');
    },
    { query },
  );
  const { call } = testServer({}, [play]);
  await call('GET', '/api/studio/play/a%2Fb?lang=uz&draft=1');
  await call('GET', '/api/studio/play/x-1?lang=en');
  expect(seen).toEqual([
    ['a/b', 'uz', 1],
    ['x-1', 'en', undefined],
  ]);
  for (const wrong of ['', '?lang=de', '?lang=uz&lang=ru', '?lang=uz&draft=2', '?lang=uz&draft=']) {
    expect(await call('GET', `/api/studio/play/x-1${wrong}`), wrong).toBe('400 badRequest');
  }
});

test('bodies and answers of other kinds than JSON pass as they are, up to the limit of the route', async () => {
  const bytes = Buffer.from([0, 255, 10, 200]);
  const { app } = testServer({}, [
    externalRoute(
      'POST',
      '/text',
      (_, { body }) => new Answer(`${body.length} ${body}`, 'text/plain'),
      {
        body: 'text',
      },
    ),
    externalRoute('POST', '/bytes', (_, { body }) => new Answer(body, 'image/png'), {
      body: 'bytes',
      limit: 4,
    }),
    externalRoute(
      'GET',
      '/film',
      () => new Answer(Readable.from([bytes, bytes]), 'video/mp4', 206),
    ),
  ]);
  const send = (url: string, payload: string | Buffer, type?: string) =>
    app.inject({ method: 'POST', url, payload, headers: type ? { 'content-type': type } : {} });
  for (const type of ['text/json', 'application/json', 'application/x-www-form-urlencoded', '']) {
    expect((await send('/text', '{"a": 1.50}', type)).body, type).toBe('11 {"a": 1.50}');
  }
  expect((await send('/text', '')).body).toBe('0 ');
  const picture = await send('/bytes', bytes, 'image/png');
  expect(picture.rawPayload).toEqual(bytes);
  expect(picture.headers['content-type']).toBe('image/png');
  expect((await send('/bytes', 'abcde')).statusCode).toBe(413);
  const film = await app.inject('/film');
  expect(film.statusCode).toBe(206);
  expect(film.rawPayload).toEqual(Buffer.concat([bytes, bytes]));
});

test('a changed setting holds at once, and a wrong one changes nothing', async () => {
  const change = externalRoute(
    'POST',
    '/change',
    (server, { body }) => {
      try {
        changeSettings(server, JSON.parse(body));
        return new Answer('changed', 'text/plain');
      } catch {
        return new Answer('refused', 'text/plain');
      }
    },
    { body: 'text' },
  );
  const { app } = testServer({}, [...routes, change]);
  const post = (changes: object) =>
    app.inject({ method: 'POST', url: '/change', payload: JSON.stringify(changes) });
  const config = async () => {
    const headers = { origin: 'https://learn.example' };
    const answer = await app.inject({ url: '/api/config', headers });
    const { heartRegenMin, showUpcoming } = answer.json();
    return [heartRegenMin, showUpcoming, answer.headers['access-control-allow-origin']];
  };
  for (const wrong of [
    { heartRegenMin: '5' },
    { hearts: 1 },
    { port: 80 },
    { legalVersions: null },
  ]) {
    expect((await post({ showUpcoming: false, ...wrong })).body).toBe('refused');
  }
  expect(await config()).toEqual([120, true, undefined]);
  await post({ heartRegenMin: 30, site: 'https://learn.example' });
  expect(await config()).toEqual([30, true, 'https://learn.example']);
});
