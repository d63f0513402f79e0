import { createDecipheriv, createECDH, createPublicKey, hkdfSync, verify } from 'node:crypto';
import { createServer } from 'node:http';
import { Agent } from 'node:https';
import { type AddressInfo, connect } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { ServerConfig } from '../../app/core/engine/server-config';
import { Answer } from '../http/answer';
import { isOutside, isOutsideAddress } from '../http/outside-agent';
import { externalRoute } from '../route';
import { routes } from '../routes';
import { anna, type SignedIn, testServer } from '../test-server';
import { sendReminders } from './reminders';

/** What browser and push service do together: takes messages and decrypts them. */
async function pushService() {
  const device = createECDH('prime256v1');
  const publicKey = device.generateKeys();
  const auth = Buffer.alloc(16, 7);
  const service = { status: 201, messages: [] as string[], authorization: '' };

  function decrypt(body: Buffer): string {
    const salt = body.subarray(0, 16);
    const serverKey = body.subarray(21, 86);
    const derive = (secret: Buffer, salt: Buffer, info: Buffer | string, length: number) =>
      Buffer.from(hkdfSync('sha256', secret, salt, info, length));
    const info = Buffer.concat([Buffer.from('WebPush: info\0'), publicKey, serverKey]);
    const secret = derive(device.computeSecret(serverKey), auth, info, 32);
    const key = derive(secret, salt, 'Content-Encoding: aes128gcm\0', 16);
    const nonce = derive(secret, salt, 'Content-Encoding: nonce\0', 12);
    const decipher = createDecipheriv('aes-128-gcm', key, nonce);
    decipher.setAuthTag(body.subarray(-16));
    const text = Buffer.concat([decipher.update(body.subarray(86, -16)), decipher.final()]);
    return text.subarray(0, text.lastIndexOf(2)).toString();
  }

  const receiver = createServer(async (request, response) => {
    const body = Buffer.concat(await request.toArray());
    service.messages.push(decrypt(body));
    service.authorization = request.headers.authorization ?? '';
    response.writeHead(service.status).end();
  });
  await new Promise<void>((resolve) => receiver.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => void receiver.close());
  const agent = new Agent();
  agent.createConnection = () => connect((receiver.address() as AddressInfo).port, '127.0.0.1');

  const keys = { p256dh: publicKey.toString('base64url'), auth: auth.toString('base64url') };
  const subscription = { endpoint: 'https://push.example/send/anna', keys };
  return { service, agent, subscription };
}

async function start() {
  const { service, agent, subscription } = await pushService();
  const everyMinute = externalRoute('POST', '/every-minute', async (server) => {
    await sendReminders(server);
    return new Answer('{}', 'application/json');
  });
  const all = testServer({}, [...routes, everyMinute], { outsideAgent: agent });
  const { token } = await all.register();
  const wish = { subscription, on: true, h: 19, m: 0, tz: 'Asia/Tashkent' };
  const subscribe = (changed: object = {}, as = token) =>
    all.call('POST', '/api/push/subscribe', { ...wish, ...changed }, as);
  /** How many reminders come at that time, in UTC. */
  async function at(time: string) {
    const before = service.messages.length;
    all.clock.now = Date.parse(`${time}Z`);
    await all.call('POST', '/every-minute');
    return service.messages.length - before;
  }
  return { ...all, service, subscription, token, subscribe, at };
}

test('the reminder comes once a day, at its hour, in the person’s language', async () => {
  const { call, service, subscribe, at } = await start();
  await subscribe();
  expect(await at('2026-03-02T13:59')).toBe(0);
  expect(await at('2026-03-02T14:00')).toBe(1);
  expect(service.messages).toEqual([expect.stringContaining('урок ждёт')]);
  expect(await at('2026-03-02T14:01')).toBe(0);

  // With another hour on the same day, no second reminder comes.
  await subscribe({ h: 20 });
  expect(await at('2026-03-02T15:00')).toBe(0);
  expect(await at('2026-03-03T14:00')).toBe(0);
  expect(await at('2026-03-03T15:00')).toBe(1);

  // Signed by the key that the page subscribes with.
  const { push } = await call<ServerConfig>('GET', '/api/config');
  const [, jwt = '', key] = /^vapid t=(.+), k=(.+)$/.exec(service.authorization) ?? [];
  expect(key).toBe(push?.key);
  const point = Buffer.from(key!, 'base64url');
  const [x, y] = [point.subarray(1, 33), point.subarray(33)].map((n) => n.toString('base64url'));
  const publicKey = createPublicKey({
    format: 'jwk',
    key: { kty: 'EC', crv: 'P-256', x: x!, y: y! },
  });
  const [head, claims, signature = ''] = jwt.split('.');
  const isSigned = verify(
    'sha256',
    Buffer.from(`${head}.${claims}`),
    { key: publicKey, dsaEncoding: 'ieee-p1363' },
    Buffer.from(signature, 'base64url'),
  );
  expect(isSigned).toBe(true);
});

test('after a stop of the server it is up to an hour late, then it is left out', async () => {
  const { subscribe, at } = await start();
  await subscribe({ h: 23, m: 30 });
  // Past midnight it is still the reminder of the day before, and the next day has its own.
  expect(await at('2026-03-02T19:20')).toBe(1);
  expect(await at('2026-03-03T18:30')).toBe(1);
  expect(await at('2026-03-04T19:31')).toBe(0);
  // An hour that has just passed means tomorrow.
  await subscribe({ h: 0, m: 15 });
  expect(await at('2026-03-04T19:32')).toBe(0);
  expect(await at('2026-03-05T19:15')).toBe(1);
});

test('switched on after its hour and then set to a later one, it comes the same day', async () => {
  const { subscribe, at } = await start();
  await subscribe({ h: 17 });
  await subscribe({ h: 19 });
  expect(await at('2026-03-02T14:00')).toBe(1);
  // After that, nothing more comes on this day, whatever is set.
  await subscribe({ h: 18 });
  await subscribe({ h: 20 });
  expect(await at('2026-03-02T15:00')).toBe(0);
  expect(await at('2026-03-03T15:00')).toBe(1);
});

test('clocks that are put forward or back change nothing', async () => {
  const { subscribe, at, clock } = await start();
  clock.now = Date.parse('2026-03-28T12:00Z');
  await subscribe({ h: 2, m: 30, tz: 'Europe/Berlin' });
  // There is no half past two on that night.
  expect(await at('2026-03-29T00:59')).toBe(0);
  expect(await at('2026-03-29T01:00')).toBe(1);
  expect(await at('2026-03-29T02:30')).toBe(0);
  clock.now = Date.parse('2026-10-24T12:00Z');
  await subscribe({ h: 2, m: 30, tz: 'Europe/Berlin' });
  // And there are two of them on this one.
  expect(await at('2026-10-25T00:30')).toBe(1);
  expect(await at('2026-10-25T01:30')).toBe(0);
});

test('a subscription ends with its session, and when the browser gives it up', async () => {
  const { call, register, service, subscription, token, subscribe, at } = await start();
  const test = (as: string) =>
    call('POST', '/api/push/test', { endpoint: subscription.endpoint }, as);
  await subscribe();
  expect(await test(token)).toEqual({ sent: 1 });
  const { token: other } = await register({ phone: '+998901234568' });
  expect(await test(other)).toEqual({ sent: 0 });
  await call('POST', '/api/auth/logout', undefined, token);
  expect(await at('2026-03-02T14:00')).toBe(0);

  await subscribe({}, other);
  service.status = 503;
  expect(await at('2026-03-03T14:00')).toBe(1);
  service.status = 410;
  expect(await at('2026-03-03T14:01')).toBe(1);
  expect(await at('2026-03-04T14:00')).toBe(0);

  await subscribe({}, other);
  await call('DELETE', '/api/me', { password: anna.password }, other);
  expect(await at('2026-03-05T14:00')).toBe(0);
});

test('whoever has left for more than a year is no longer reminded', async () => {
  const { subscribe, at } = await start();
  await subscribe();
  expect(await at('2027-03-02T14:00')).toBe(1);
  // The session has ended, so in the app they could no longer switch it off.
  expect(await at('2027-04-10T14:00')).toBe(0);
});

test('reminders that can’t be sent keep nobody else’s back', async () => {
  const { call, subscription, subscribe, at } = await start();
  await subscribe();
  const login = { login: anna.phone, password: anna.password, kind: 'school' };
  for (let n = 0; n < 50; n++) {
    const { token } = await call<SignedIn>('POST', '/api/auth/login', login);
    const endpoint = `https://z:%@push.example/${n}`;
    expect(await subscribe({ subscription: { ...subscription, endpoint } }, token)).toBeUndefined();
  }
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => log.mockRestore());
  expect(await at('2026-03-02T14:00')).toBe(1);
});

test('nothing is sent into the server’s own network', async () => {
  const { subscription, subscribe } = await start();
  for (const endpoint of ['http://push.example/1', 'https://127.0.0.1/', 'https://[::1]/', 'x']) {
    expect(await subscribe({ subscription: { ...subscription, endpoint } })).toBe('400 badRequest');
  }
  expect(await subscribe({ tz: 'Moon/Crater' })).toBe('400 badRequest');
  const keys = { ...subscription.keys, p256dh: 'AAAA' };
  expect(await subscribe({ subscription: { ...subscription, keys } })).toBe('400 badRequest');
  // Other ways to write 127.0.0.1.
  expect(['https://2130706433/', 'https://0x7f.1/'].filter(isOutsideAddress)).toEqual([]);

  const inside = [
    '10.1.2.3',
    '192.168.0.1',
    '169.254.169.254',
    '::1',
    'fd00::1',
    '::ffff:10.0.0.1',
  ];
  expect(inside.filter(isOutside)).toEqual([]);
  expect(['8.8.8.8', '2a00:1450::1'].filter(isOutside)).toHaveLength(2);
});
