import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { readSettings } from './settings';
import { testFolder } from './test-server';

test('the environment wins over the file, and the file over the defaults', () => {
  const data = testFolder();
  writeFileSync(join(data, 'settings.json'), '{ "proxies": 2, "phoneVerify": false, "port": 80 }');
  const env = { ORVIX_DATA: data, ORVIX_PHONE_VERIFY: '1', PORT: '4000', ORVIX_SITE: '' };
  const settings = readSettings(env);
  expect(settings).toMatchObject({ data, proxies: 2, phoneVerify: true, port: 4000, site: '' });
});

// Each error must name what is wrong.
test.each<[string, string, Record<string, string>]>([
  ['a misspelt variable', 'ORVIX_PROXYS', { ORVIX_PROXYS: '1' }],
  ['a word for a yes or no', 'ORVIX_PHONE_VERIFY', { ORVIX_PHONE_VERIFY: 'yes' }],
  ['a word for a number', 'PORT', { PORT: 'http' }],
  ['half a list', 'ORVIX_COIN_PACKS', { ORVIX_COIN_PACKS: '[{' }],
  ['a broken file', 'settings.json', { file: '{ "proxies": 1, }' }],
  ['a file that is a list', 'settings.json', { file: '["proxies"]' }],
  ['a misspelt name in the file', '"proxys"', { file: '{ "proxys": 1 }' }],
])('refuses %s by name', (_, named, { file, ...env }) => {
  const data = testFolder();
  if (file) writeFileSync(join(data, 'settings.json'), file);
  expect(() => readSettings({ ...env, ORVIX_DATA: data })).toThrow(named);
});
