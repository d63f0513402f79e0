import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { testFolder } from '../test-server';
import { openKeys } from './keys';

test('the keys stay the same, are for their owner alone, and a new one joins them', () => {
  const folder = testFolder();
  const file = join(folder, 'keys.json');
  const first = openKeys(folder);
  expect(statSync(file).mode & 0o777).toBe(0o600);
  expect(openKeys(folder)).toEqual(first);

  const { push, ...others } = JSON.parse(readFileSync(file, 'utf8'));
  writeFileSync(file, JSON.stringify(others));
  const later = openKeys(folder);
  expect(later).toEqual({ ...first, push: expect.any(Buffer) });
  expect(later.push.toString('base64url')).not.toBe(push);
  expect(openKeys(folder)).toEqual(later);
});
