import { readFileSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { testFolder } from '../test-server';
import { databaseFile } from './database';
import { deleteUser } from './delete-user';
import { migrations } from './migrations';
import { openServer } from './server';
import { Sqlite } from './sqlite';
import { addUser } from './users';

test('what is deleted is gone from the file, which other users of the machine can’t reach', async () => {
  const data = testFolder();
  const server = openServer({ data });
  const { db } = server;
  const user = addUser(server, { name: 'Nodira Karimova', phone: '+998901234567', locale: 'uz' });
  const code = ['+998901234567', 'reset', 'hash', server.now()];
  db.run('INSERT INTO codes (phone, purpose, hash, sentAt) VALUES (?, ?, ?, ?)', ...code);
  await db.onDisk();
  const backup = new Sqlite(join(data, databaseFile));
  const reading = backup.prepare('SELECT name FROM users').iterate();
  reading.next();
  deleteUser(server, user);
  expect(db.all('SELECT * FROM codes')).toEqual([]);
  await db.onDisk();
  reading.return?.();
  backup.close();
  db.run('DELETE FROM codes');
  await db.onDisk();
  for (const file of [databaseFile, `${databaseFile}-wal`]) {
    expect(readFileSync(join(data, file)).includes('Karimova'), file).toBe(false);
  }
  await db.close();
  if (process.platform !== 'win32') expect(statSync(data).mode & 0o777).toBe(0o700);
});

test('a deletion that is written counts, though a full disk keeps it in the log for now', async () => {
  const { db, ...server } = openServer({ data: testFolder() });
  onTestFinished(() => db.close());
  const user = addUser({ db, ...server }, { name: 'Nodira', locale: 'uz' });
  const { prepare } = Sqlite.prototype;
  vi.spyOn(Sqlite.prototype, 'prepare').mockImplementation(function (this: Sqlite, source) {
    if (source.includes('wal_checkpoint')) throw new Error('disk I/O error');
    return prepare.call(this, source);
  });
  const told = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  deleteUser({ db, ...server }, user);
  await expect(db.onDisk()).resolves.toBeUndefined();
  expect(told).toHaveBeenCalledOnce();
});

test('data of an older version keeps its pupils in their classes, finds them by name, and knows who learns what', async () => {
  const data = testFolder();
  const old = new Sqlite(join(data, databaseFile));
  for (const step of migrations.slice(0, 5)) old.exec(step);
  old.pragma('user_version = 5');
  old.exec(`
    INSERT INTO schools VALUES ('s1', 'School 21');
    INSERT INTO classes VALUES ('c1', 's1', '5 B');
    INSERT INTO users (id, role, name, locale, referralCode, classId, createdAt)
      VALUES ('u1', 'student', 'Гоʻзал Алёхина', 'ru', 'ABCDEF', 'c1', 1);
    INSERT INTO studyDays VALUES
      ('u1', '2026-02-03', 'git', 1, 10), ('u1', '2026-02-01', 'git', 1, 10),
      ('u1', '2026-02-01', 'python', 1, 10);
  `);
  old.close();
  const { db } = openServer({ data });
  onTestFinished(() => db.close());
  expect(db.all('SELECT classId, searchName FROM users')).toEqual([
    { classId: 'c1', searchName: 'гозал алехина\n gozol olihino' },
  ]);
  expect(db.all('SELECT course, lastDay FROM courseLearners')).toEqual([
    { course: 'git', lastDay: '2026-02-03' },
    { course: 'python', lastDay: '2026-02-01' },
  ]);
  expect(() => db.run("UPDATE users SET classId = 'gone'")).toThrow('FOREIGN KEY');
});

test('does not begin anew where only the file with the latest changes is left', async () => {
  const data = testFolder();
  const { db, ...server } = openServer({ data });
  onTestFinished(() => db.close());
  addUser({ db, ...server }, { name: 'Nodira', locale: 'uz' });
  await db.onDisk();
  const file = join(data, databaseFile);
  renameSync(file, `${file}.away`);
  expect(() => openServer({ data })).toThrow('-wal');
  renameSync(`${file}.away`, file);
  await openServer({ data }).db.close();
});

test('a program that locks the database holds up one change for a second, and is told of once', async () => {
  const data = testFolder();
  const { db, ...server } = openServer({ data });
  onTestFinished(() => db.close());
  const told = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  const other = new Sqlite(join(data, databaseFile));
  onTestFinished(() => void other.close());
  const change = () => addUser({ db, ...server }, { name: 'Nodira', locale: 'uz' });
  for (const round of [1, 2]) {
    other.exec('BEGIN IMMEDIATE');
    const start = Date.now();
    for (let i = 0; i < 10; i++) expect(change).toThrow('busy');
    // Ten seconds, if each of them waited.
    expect(Date.now() - start).toBeLessThan(5000);
    expect(told).toHaveBeenCalledTimes(2 * round - 1);
    expect(told).toHaveBeenLastCalledWith(expect.stringContaining(data));
    other.exec('ROLLBACK');
    change();
    await db.onDisk();
    expect(told).toHaveBeenCalledTimes(2 * round);
  }
});
