import { dayMs } from '../../app/core/engine/days';
import { isRecord } from '../../app/core/engine/read-data';
import { keyedHash } from '../data/secrets';
import type { Server } from '../data/server';
import { askProvider } from '../http/ask-provider';
import { isOutside } from '../http/outside-agent';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';

const keepMs = 90 * dayMs;
const waitMs = 2000;

type From = Pick<Call, 'ip' | 'network' | 'country'>;

interface Told {
  vpn: boolean;
  country?: string;
}

/** Whether the network is a VPN or Tor. The answer is stored for 90 days. */
async function lookAtNetwork(server: Server, from: From): Promise<boolean> {
  const { db, now } = server;
  const network = keyedHash(server, from.network);
  const known = db.get<{ vpn: number }>(
    'SELECT vpn FROM networks WHERE network = ? AND at > ?',
    network,
    now() - keepMs,
  );
  if (known) return known.vpn === 1;
  const answer = await askAbout(server, from.ip);
  const told = answer ?? byEdge(from.country);
  // A check that didn't answer is asked again the next time, except about Tor, which the CDN knows.
  if (!told || (server.settings.vpnCheck && !answer && !told.vpn)) return false;
  db.run('DELETE FROM networks WHERE at <= ?', now() - keepMs);
  db.run(
    'INSERT OR REPLACE INTO networks (network, vpn, country, at) VALUES (?, ?, ?, ?)',
    network,
    Number(told.vpn),
    told.country ?? null,
    now(),
  );
  return told.vpn;
}

/** Looks at the network without anybody waiting for it: the person is let in at once. */
export function noteNetwork(server: Server, from: From) {
  lookAtNetwork(server, from).catch((error: Error) => {
    console.error('A network was not looked at:', error.message);
  });
}

export async function refuseVpn(server: Server, from: From) {
  const { vpnBlockRegister } = server.settings;
  if (vpnBlockRegister && (await lookAtNetwork(server, from))) throw new Refusal('vpnBlocked');
}

/** Asks the operator's VPN check; undefined if there is none, or no answer in time. */
async function askAbout({ settings }: Server, ip: string): Promise<Told | undefined> {
  const { vpnCheck, vpnCheckKey } = settings;
  if (!vpnCheck || !isOutside(ip)) return undefined;
  try {
    const answer = await askProvider(vpnCheck, vpnCheckKey, { ip }, waitMs);
    const told: unknown = await answer.json();
    if (!isRecord(told)) return undefined;
    return { vpn: told.vpn === true, ...countryOf(told.country) };
  } catch (error) {
    console.warn('The VPN check did not answer:', (error as Error).message);
    return undefined;
  }
}

/** What the CDN says of the caller's country; Tor has T1, a country of its own. */
function byEdge(country: string | undefined): Told | undefined {
  return country ? { vpn: country === 'T1', ...countryOf(country) } : undefined;
}

function countryOf(value: unknown): { country?: string } {
  const isCountry = typeof value === 'string' && /^[A-Z]{2}$/.test(value) && value !== 'XX';
  return isCountry ? { country: value } : {};
}
