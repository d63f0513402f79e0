import { expect, test } from 'vitest';
import { renamePupil } from '../school/pupils';
import { issueCertificate } from './certificates';
import { inMemory } from './database';
import { openServer } from './server';
import { addUser, changeUser } from './users';

test('a later pass keeps the certificate as it was, and the better score', () => {
  const server = openServer({ data: inMemory });
  const user = addUser(server, { name: 'Anna', locale: 'ru', ageGroup: 'teens' });
  const id = issueCertificate(server, user, 'python', 0.85);
  expect(id).toMatch(/^[2-9A-HJ-NP-Z]{4}(-[2-9A-HJ-NP-Z]{4}){2}$/);
  server.db.run('UPDATE certificates SET revoked = 1');
  const later = changeUser(server, user, { name: 'Anna Karimova', ageGroup: 'adults' });
  for (const score of [0.95, 0.9]) {
    expect(issueCertificate(server, later, 'python', score)).toBe(id);
  }
  const row = { id, name: 'Anna', ageGroup: 'teens', score: 0.95, revoked: 1 };
  expect(server.db.all('SELECT * FROM certificates')).toEqual([expect.objectContaining(row)]);
});

test('a name that the teacher corrects is right on the certificates too', () => {
  const server = openServer({ data: inMemory });
  server.db.run("INSERT INTO schools (id, name) VALUES ('school5', 'Школа №5')");
  const pupil = addUser(server, { name: 'Ана Ким', locale: 'ru', schoolId: 'school5' });
  issueCertificate(server, pupil, 'python', 0.85);
  const user = addUser(server, { name: 'Owner', locale: 'ru', schoolId: 'school5', role: 'owner' });
  const { id } = pupil;
  renamePupil(server, { user, params: { id }, body: { name: 'Анна Ким' }, ip: '::1' } as never);
  expect(server.db.all('SELECT name FROM certificates')).toEqual([{ name: 'Анна Ким' }]);
});
