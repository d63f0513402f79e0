import { expect, test } from 'vitest';
import { networkOf, Tries } from './tries';

test('whoever guesses for hours locks out nobody but the network of the guesses', () => {
  const clock = { now: 0 };
  const tries = new Tries(() => clock.now);
  const guess = (network: string, account: string) =>
    tries.take({ network, account, accountFromNetwork: `${account} ${network}` });
  for (let i = 0; i < 8; i++) guess('school', 'anna');
  for (let i = 0; i < 3 * 60; i++) {
    clock.now += 60_000;
    if (i % 2 === 1) guess('school', 'anna');
    for (let press = 0; press < 30; press++) {
      expect(() => guess('school', 'anna')).toThrow('tooMany');
    }
  }
  guess('school', 'timur');
  guess('home', 'anna');
});

test.each([
  ['203.0.113.9', '203.0.113.9'],
  ['::ffff:203.0.113.9', '203.0.113.9'],
  ['2001:db8:1:2::7', '2001:db8:1:2'],
  ['2001:db8::1:2:3:4:5', '2001:db8:0:1'],
  ['::1', '0:0:0:0'],
])('%s belongs to the network %s', (ip, network) => expect(networkOf(ip)).toBe(network));

test('the networks of one site count as one where it matters', () => {
  expect(networkOf('2001:db8:1:2::7', 48)).toBe('2001:db8:1');
});
