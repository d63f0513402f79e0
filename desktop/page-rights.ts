import { isLocal } from './target-server';

const granted = ['notifications', 'fullscreen', 'clipboard-sanitized-write'];

export function isGranted(permission: string, site: string): boolean {
  // Chromium asks for `loopback-network` before a page may reach a server on the same machine.
  return granted.includes(permission) || (permission === 'loopback-network' && isLocal(site));
}

/** Plain http is allowed only to servers on the same machine. */
export function isAllowedRequest(address: string): boolean {
  return new URL(address).protocol !== 'http:' || isLocal(address);
}
