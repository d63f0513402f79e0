import { expect, test } from 'vitest';
import type { Profile } from '../../app/core/engine/account/profile';
import type { StudioEarningsReport } from '../../app/core/engine/studio/course-card';
import { openServer } from '../data/server';
import { openStudio, writtenDoc } from './test-studio';

const application = {
  spec: 'Photography',
  bio: 'Ten years of weddings, portraits and patience.',
  experience: '',
  sample: '',
  city: '',
  tax: 'self',
  accept: true,
};

test('an adult applies, is approved and finds the studio open', async () => {
  const { as, ids, data } = await openStudio();
  const apply = (who: Parameters<typeof as>[0], given: object = {}) =>
    as(who)<{ profile: Profile }>('POST', 'author/apply', { ...application, ...given });
  expect(await as('learner')('GET', 'studio/mine')).toBe('403 forbidden');
  expect(await apply('pupilA')).toBe('403 schoolStudent');
  expect(await apply('learner', { accept: false })).toBe('400 badRequest');
  expect(await apply('learner', { bio: `${' '.repeat(30)}short` })).toBe('400 badRequest');
  expect((await apply('learner')).profile.author).toBe('pending');
  expect((await apply('learner', { city: 'Bukhara' })).profile.author).toBe('pending');
  expect((await apply('author')).profile.author).toBe('approved');

  const { db } = openServer({ data });
  const rows = db.all('SELECT doc, method FROM consents WHERE userId = ?', ids.learner);
  expect(rows).toContainEqual({ doc: 'authors', method: 'author-apply' });
  db.run(`UPDATE authors SET status = 'approved' WHERE userId = ?`, ids.learner);
  db.run('UPDATE users SET birthDate = NULL WHERE id = ?', ids.otherAuthor);
  db.run('DELETE FROM authors WHERE userId = ?', ids.otherAuthor);
  await db.close();
  expect(await as('learner')('GET', 'author/me')).toEqual({
    status: 'approved',
    staff: false,
    note: null,
  });
  const { profile } = await as('learner')<{ profile: Profile }>('PATCH', 'me', {
    name: 'Anna',
    author: 'rejected',
  });
  expect(profile.author).toBe('approved');
  expect(await as('learner')('GET', 'studio/mine')).toMatchObject({
    courses: [],
    limits: { salePct: 70, poolPct: 50, lessonRate: 400, minPayout: 100_000, canSchool: false },
  });
  expect(await apply('otherAuthor')).toBe('403 adultsOnly');
});

test('an author’s money is the sum of the rows about it', async () => {
  const { as, create, save, ids, data, submit } = await openStudio();
  const id = await create('teacherA', { visibility: 'school' });
  await save('teacherA', id, { doc: writtenDoc() });
  await submit('teacherA', id);
  const { db } = openServer({ data });
  const credit = (at: number, source: string, amount: number, more: object = {}) => {
    const row = { lessons: null, pct: null, gross: 50_000, ...more };
    db.run(
      `INSERT INTO authorLedger (at, authorId, learnerId, courseId, title, source, lessons, pct, gross, amount)
       VALUES (?, ?, ?, ?, 'Light', ?, ?, ?, ?, ?)`,
      at,
      ids.teacherA,
      ids.learner,
      id,
      source,
      row.lessons,
      row.pct,
      row.gross,
      amount,
    );
  };
  credit(1, 'sale', 35_000, { pct: 70 });
  credit(2, 'pool', 4800, { lessons: 12 });
  credit(3, 'sale', 35_000, { pct: 70 });
  db.run(
    `INSERT INTO authorPayouts (at, authorId, amount, note) VALUES (4, ?, 50000, 'March')`,
    ids.teacherA,
  );
  await db.onDisk();
  // Whoever has bought a course keeps it, also one that isn't offered to them.
  expect(await as('learner')('GET', `studio/play/${id}?lang=en`)).toHaveProperty('doc');
  credit(5, 'refund', -35_000);
  await db.close();
  expect(await as('learner')('GET', `studio/play/${id}?lang=en`)).toBe('404 notFound');

  await as('teacherA')('PUT', 'studio/payout-info', { info: 'Card 8600 …' });
  const report = await as('teacherA')<StudioEarningsReport>('GET', 'studio/earnings');
  expect(report).toMatchObject({
    balance: { earned: 39_800, paid: 50_000, balance: -10_200 },
    byCourse: [{ id, title: 'Light', sales: 2, saleSum: 35_000, poolSum: 4800, lessons: 12 }],
    payouts: [{ at: 4, amount: 50_000, note: 'March' }],
    payoutInfo: 'Card 8600 …',
  });
  expect(report.ledger.map(({ source, amount }) => `${source} ${amount}`)).toEqual([
    'refund -35000',
    'sale 35000',
    'pool 4800',
    'sale 35000',
  ]);
  expect(await as('ownerA')('GET', 'studio/school')).toMatchObject({
    courses: [{ id, authorName: 'Name of teacherA', sales: 2 }],
    teachers: [{ id: ids.teacherA, earned: 39_800 }],
  });
  expect(await as('ownerB')('GET', 'studio/school')).toEqual({ courses: [], teachers: [] });
  expect(await as('teacherA')('DELETE', `studio/courses/${id}`)).toBe('409 studioSold');
});

test('a studio that is switched off takes nothing new and loses nothing', async () => {
  const { as, create, save, restart, play, submit } = await openStudio({ studioMaxCourses: 1 });
  const id = await create('author');
  const another = { title: '', description: '', category: 'ai', visibility: 'public', price: 0 };
  const add = () => as('author')('POST', 'studio/courses', { ...another, locale: 'uz' });
  expect(await add()).toBe('409 studioLimit');
  await restart({ studioEnabled: false });
  expect(await add()).toBe('409 studioOff');
  expect(await as('author')('GET', 'studio/mine')).toBe('409 studioOff');
  expect(await save('author', id, { doc: writtenDoc() })).toMatchObject({ state: 'draft' });
  expect(await submit('author', id)).toBe('409 studioOff');
  expect(await play('author', id)).toHaveProperty('doc');
});
