import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import type {
  AdminUserDetail,
  ReferralCaseList,
  SharedDevice,
} from '../../app/core/engine/admin-panel';
import { startSession } from '../account/sessions';
import type { Server } from '../data/server';
import { addUser } from '../data/users';
import { keepInvitation } from '../game/invitations';
import type { Settings } from '../settings';
import { anna, type SignedIn } from '../test-server';
import { testAdmin } from './test-admin';

/** Two friends of one inviter, whose invitations wait for a decision. */
async function underReview(settings: Partial<Settings> = {}) {
  const ids: Record<string, string> = {};
  const home = { device: 'device-of-the-family', network: 'home' };
  const test = await testAdmin((server: Server) => {
    const add = (name: string, given: object = {}) => {
      const user = addUser(server, { name, locale: 'ru', ...given });
      ids[name] = user.id;
      startSession(server, user.id, home);
      return user;
    };
    const { id: invitedBy } = add('Малика', { phone: '+998901112233' });
    keepInvitation(server, home, add('Жасур', { invitedBy, phone: '+998907770001' }));
    keepInvitation(server, home, add('Ислом', { invitedBy }));
    server.db.run(`UPDATE invitations SET status = 'review', reasons = '["sameDevice"]'`);
  }, settings);
  const cases = (query = '') => test.admin<ReferralCaseList>('GET', `referrals?${query}`);
  const decide = (who: string, what: 'approve' | 'reject') =>
    test.admin('POST', `referrals/${ids[who]}/${what}`);
  const coins = () => {
    const sql = `SELECT state ->> '$.coins' AS coins FROM progress WHERE userId = ?`;
    return test.rows<{ coins: number }>(sql, ids.Малика)[0]?.coins;
  };
  return { ...test, ids, cases, decide, coins };
}

test('an invitation that two administrators count at once brings one reward', async () => {
  const { as, ids, cases, coins, decide, rows } = await underReview({ referralMonthlyCap: 1 });
  expect((await cases('status=review')).items).toHaveLength(2);
  const [found] = (await cases(`q=${encodeURIComponent('(90) 777')}`)).items;
  expect(found).toMatchObject({
    invitee: { name: 'Жасур', verified: false },
    inviter: { name: 'Малика' },
    reasons: ['sameDevice'],
    decidedBy: null,
  });

  const path = `referrals/${ids.Жасур}/approve`;
  const answers = await Promise.all([as('admin')('POST', path), as('second')('POST', path)]);
  expect(answers).toEqual([{ status: 'rewarded' }, { status: 'rewarded' }]);
  const afterOne = coins();
  expect(await decide('Жасур', 'reject')).toBe('409 alreadyRewarded');

  // The inviter has had this month's only reward.
  expect(await decide('Ислом', 'approve')).toEqual({ status: 'capped' });
  expect(await decide('Ислом', 'reject')).toBeUndefined();
  // By a page that still shows it as undecided.
  const older = { status: 'review' };
  const again = `referrals/${ids.Ислом}/approve`;
  expect(await as('second')('POST', again, older)).toBe('409 changed');
  expect(coins()).toBe(afterOne);
  expect((await cases()).counts).toEqual({
    review: 0,
    pending: 0,
    rewarded: 1,
    rejected: 1,
    capped: 0,
  });
  expect((await cases('status=rejected')).items).toMatchObject([{ decidedBy: 'Имя admin' }]);
  expect(rows('SELECT action FROM staffLog')).toHaveLength(3);
  expect(await decide('Малика', 'approve')).toBe('404 notFound');
});

test('a device of several people is listed, and their cards link them', async () => {
  const { admin, ids } = await underReview();
  const { items } = await admin<{ items: SharedDevice[] }>('GET', 'devices');
  expect(items).toMatchObject([{ device: 'device-of-the-family', n: 3, vpn: false }]);
  expect(items[0]!.users.map(({ name }) => name).sort()).toEqual(['Жасур', 'Ислом', 'Малика']);
  const { fraud } = await admin<AdminUserDetail>('GET', `users/${ids.Жасур}`);
  expect(fraud).toMatchObject({ devices: 1, networks: 1, invitedBy: { name: 'Малика' } });
  expect(fraud!.linked).toHaveLength(2);
  expect(fraud!.linked[0]).toMatchObject({ sameDevice: true, blocked: false });
});

test('a VPN is marked on its people, and registrations through it can be refused', async () => {
  const asked: string[] = [];
  const check = createServer((request, response) => {
    request.on('data', (body) => {
      asked.push(`${request.headers.authorization} ${body}`);
      response.end(JSON.stringify({ vpn: String(body).includes('.9"'), country: 'NL' }));
    });
  }).listen();
  onTestFinished(() => void check.close());
  const vpnCheck = `http://localhost:${(check.address() as AddressInfo).port}/`;
  const { app, admin } = await testAdmin(undefined, { vpnCheck, vpnCheckKey: 'key' });
  const register = async (remoteAddress: string, phone: string) => {
    const request = { method: 'POST', url: '/api/auth/register', remoteAddress } as const;
    return (await app.inject({ ...request, payload: { ...anna, phone } })).json<SignedIn>();
  };
  const { profile } = await register('198.51.100.9', '+998900000001');
  const protection = async () => (await admin<AdminUserDetail>('GET', `users/${profile.id}`)).fraud;
  await expect.poll(protection).toMatchObject({ vpn: true, countries: ['NL'] });

  await admin('PUT', 'settings', {
    ...(await admin<{ settings: { revision: string } }>('GET', 'settings')).settings,
    vpnBlockRegister: true,
  });
  expect(await register('198.51.100.9', '+998900000002')).toEqual({ error: 'vpnBlocked' });
  // The second address is written as a server gets it that listens on IPv6 too.
  expect(await register('::ffff:198.51.100.8', '+998900000003')).toHaveProperty('token');
  expect(asked).toEqual(['Bearer key {"ip":"198.51.100.9"}', 'Bearer key {"ip":"198.51.100.8"}']);
});

test('without a check only what the operator’s edge says is known', async () => {
  const countryOf = async (settings: Partial<Settings>) => {
    const { app, admin } = await testAdmin(undefined, settings);
    const headers = { 'cf-ipcountry': 'T1', 'x-forwarded-for': '198.51.100.9' };
    const url = '/api/auth/register';
    const answer = await app.inject({ method: 'POST', url, headers, payload: anna });
    const { id } = answer.json<SignedIn>().profile;
    return (await admin<AdminUserDetail>('GET', `users/${id}`)).fraud!.vpn;
  };
  expect(await countryOf({ proxies: 1 })).toBe(true);
  expect(await countryOf({ proxies: 0 })).toBe(false);
});
