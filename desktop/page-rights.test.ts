import { expect, test } from 'vitest';
import { isAllowedRequest, isGranted } from './page-rights';

const server = 'https://learn.example';
const ownMachine = 'http://localhost:4173';

test.each([
  ['notifications', server, true],
  ['fullscreen', server, true],
  ['clipboard-sanitized-write', server, true],
  ['clipboard-read', server, false],
  ['media', server, false],
  ['geolocation', server, false],
  ['unknown', server, false],
  ['loopback-network', server, false],
  ['loopback-network', ownMachine, true],
])('%s with the server at %s: %s', (permission, site, granted) => {
  expect(isGranted(permission, site)).toBe(granted);
});

test.each([
  ['https://learn.example/api/me', true],
  ['http://localhost:4173/api/me', true],
  ['http://127.0.0.1/', true],
  ['http://learn.example/api/me', false],
  ['http://localhost.evil.example/', false],
  ['http://evil.example/?localhost', false],
  ['http://localhost@evil.example/', false],
])('a request to %s is let through: %s', (address, allowed) => {
  expect(isAllowedRequest(address)).toBe(allowed);
});
