import { expect, test } from 'vitest';
import { openServer } from '../data/server';
import { testFolder, testServer } from '../test-server';

test('somebody hears of an announced course once, however often they ask', async () => {
  const data = testFolder();
  const { app, call, register } = testServer({ data });
  const { token, profile } = await register();
  const ask = (course: string, as = token) => call('POST', '/api/notify', { course }, as);
  expect(await ask('arabic')).toBeUndefined();
  expect(await ask('arabic')).toBeUndefined();
  expect(await ask('python')).toBe('404 notFound');
  expect(await ask('magic')).toBe('404 notFound');
  expect(await ask('arabic', '')).toBe('401 unauthorized');
  await app.close();

  const { db } = openServer({ data });
  expect(db.all('SELECT userId, course FROM courseWishes')).toEqual([
    { userId: profile.id, course: 'arabic' },
  ]);
  await db.close();
});
