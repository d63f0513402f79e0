import { type LookupAddress, lookup } from 'node:dns';
import { Agent } from 'node:https';
import { BlockList, isIP, type LookupFunction } from 'node:net';

const inside = new BlockList();
for (const [net, bits] of [
  ['0.0.0.0', 8],
  ['10.0.0.0', 8],
  ['100.64.0.0', 10],
  ['127.0.0.0', 8],
  ['169.254.0.0', 16],
  ['172.16.0.0', 12],
  ['192.0.0.0', 24],
  ['192.168.0.0', 16],
  ['198.18.0.0', 15],
  ['224.0.0.0', 3],
] as const) {
  inside.addSubnet(net, bits, 'ipv4');
}
// The only range of public IPv6 addresses.
const publicNet = new BlockList();
publicNet.addSubnet('2000::', 3, 'ipv6');

export function isOutside(address: string): boolean {
  if (isIP(address) === 4) return !inside.check(address, 'ipv4');
  return publicNet.check(address, 'ipv6');
}

/** Checks the addresses that the connection really uses: another DNS lookup could give others. */
const lookUpOutside: LookupFunction = (name, options, done) => {
  lookup(name, { ...options, all: true }, (error, found: LookupAddress[] = []) => {
    const [first, ...others] = found.filter(({ address }) => isOutside(address));
    if (error || !first) done(error ?? new Error(`${name} is not outside`), '', 0);
    else if (options.all) done(null, [first, ...others]);
    else done(null, first.address, first.family);
  });
};

/** For requests to addresses that devices name. It never connects to the server's own network. */
export const outsideAgent = new Agent({ lookup: lookUpOutside, keepAlive: true, maxSockets: 20 });

/** Only https, and with a name: for an IP address there is no DNS lookup that could check it. */
export function isOutsideAddress(text: string): boolean {
  if (!URL.canParse(text)) return false;
  const { protocol, hostname } = new URL(text);
  return protocol === 'https:' && !isIP(hostname.replace(/^\[|\]$/g, ''));
}
