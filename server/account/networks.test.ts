import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import { inMemory } from '../data/database';
import { openServer } from '../data/server';
import { refuseVpn } from './networks';

test('a VPN check that failed once is asked again, and Tor is known without it', async () => {
  const answers = ['', '{"vpn":true}', ''];
  const check = createServer((_, response) => response.end(answers.shift())).listen();
  onTestFinished(() => void check.close());
  const vpnCheck = `http://localhost:${(check.address() as AddressInfo).port}/`;
  const server = openServer({ data: inMemory, vpnCheck, vpnBlockRegister: true });
  const from = { ip: '198.51.100.9', network: 'home', country: 'UZ' };
  await refuseVpn(server, from);
  await expect(refuseVpn(server, from)).rejects.toMatchObject({ code: 'vpnBlocked' });

  const refused = refuseVpn(server, { ...from, network: 'tor', country: 'T1' });
  await expect(refused).rejects.toMatchObject({ code: 'vpnBlocked' });
  // The rewards for inviting friends go by what is stored.
  expect(server.db.all('SELECT vpn FROM networks')).toEqual([{ vpn: 1 }, { vpn: 1 }]);
});
