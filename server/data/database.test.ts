import { readFileSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { testFolder } from '../test-server';
import { databaseFile } from './database';
import { openServer } from './server';
import { addUser } from './users';

test('what is deleted is gone from the file, which other users of the machine can’t reach', async () => {
  const data = testFolder();
  const { db, ...server } = openServer({ data });
  const { id } = addUser(
    { db, ...server },
    { name: 'Nodira Karimova', phone: '+998901234567', locale: 'uz' },
  );
  const code = ['+998901234567', 'reset', 'hash', server.now()];
  db.run('INSERT INTO codes (phone, purpose, hash, sentAt) VALUES (?, ?, ?, ?)', ...code);
  await db.onDisk();
  db.run('DELETE FROM users WHERE id = ?', id);
  expect(db.all('SELECT * FROM codes')).toEqual([]);
  await db.close();
  expect(readFileSync(join(data, databaseFile)).includes('Karimova')).toBe(false);
  if (process.platform !== 'win32') expect(statSync(data).mode & 0o777).toBe(0o700);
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
