import { expect, test } from 'vitest';
import type { AuditEntry, CertificateEntry } from '../../app/core/engine/admin-panel';
import { addOrder, addPayment, takePayment } from '../billing/orders';
import { issueCertificate } from '../data/certificates';
import { addUser, type User } from '../data/users';
import { testAdmin } from './test-admin';

test('a revoked certificate is marked in its owner’s list and on its page, until it is restored', async () => {
  const { admin, app, call, people } = await testAdmin((server) => {
    const student = server.db.get<User>("SELECT * FROM users WHERE role = 'student'")!;
    issueCertificate(server, student, 'python', 0.875);
    issueCertificate(server, addUser(server, { name: 'Bobur Karimov', locale: 'uz' }), 'python', 1);
  });
  const find = async (q: string) =>
    (await admin<{ items: CertificateEntry[] }>('GET', `certificates?q=${encodeURIComponent(q)}`))
      .items;
  const [found] = await find('ИМЯ');
  expect(found).toMatchObject({ course: 'python', score: 0.875, revoked: false });
  const { id } = found!;
  expect(await find(id.toLowerCase().replaceAll('-', ''))).toEqual([found]);
  expect(await find('')).toHaveLength(2);
  expect(await find('karimov  bobur')).toHaveLength(1);
  expect(await find('%')).toEqual([]);

  const isRevoked = async () => {
    const page = await app.inject(`/verify/${id}`);
    const { token } = people.student;
    const own = await call<{ items: object[] }>('GET', '/api/certificates', undefined, token);
    return [page.body.includes('check" data-state="revoked"'), own.items[0]];
  };
  await admin('PATCH', `certificates/${id}`, { revoked: true });
  expect(await isRevoked()).toEqual([true, expect.objectContaining({ revoked: true })]);
  await admin('PATCH', `certificates/${id}`, { revoked: false });
  expect(await isRevoked()).toEqual([false, expect.objectContaining({ revoked: false })]);
  expect(await admin('PATCH', 'certificates/none', { revoked: true })).toBe('404 notFound');
});

test('payments, errors and what staff have done are listed with the newest first', async () => {
  const { admin, call, clock, people } = await testAdmin((server, clock) => {
    const { id: userId } = server.db.get<User>("SELECT * FROM users WHERE role = 'student'")!;
    const order = { product: 'coins:s', coins: 300, amount: 9900, platform: 'web', userId };
    const paid = addOrder(server, { ...order, provider: 'click' });
    takePayment(server, addPayment(server, paid, '1'));
    clock.now += 1000;
    addOrder(server, { ...order, provider: 'payme' });
  });
  expect(await admin('GET', 'payments')).toMatchObject({
    items: [
      { provider: 'payme', status: 'created', amount: 9900, userName: 'Имя student' },
      { provider: 'click', status: 'paid' },
    ],
  });

  for (const msg of ['first', 'second', 'second']) {
    clock.now += 1000;
    await call('POST', '/api/client-error', { msg, platform: 'web' });
  }
  const errors = await admin<{ items: object[] }>('GET', 'client-errors');
  expect(errors.items).toMatchObject([{ msg: 'second', count: 2 }, { msg: 'first' }]);
  expect(errors.items[0]).not.toHaveProperty('stack');

  const { id } = people.student;
  await admin('POST', 'schools', { name: 'Школа №5' });
  await admin('PATCH', `users/${id}`, { blocked: true });
  const audit = (query: string) =>
    admin<{ items: AuditEntry[]; total: number }>('GET', `audit?${query}`);
  const { items, total } = await audit('');
  expect(items.map(({ action }) => action)).toEqual(['user.update', 'school.create']);
  expect(total).toBe(2);
  expect(items[0]).toMatchObject({
    actor: 'Имя admin',
    targetType: 'user',
    targetId: id,
    detail: { blocked: true },
  });
  expect((await audit('action=school.')).total).toBe(1);
  for (const target of [id, `user:${id}`]) {
    expect((await audit(`target=${target}`)).items).toEqual([items[0]]);
  }
  expect((await audit('page=1')).items).toEqual([]);
  expect(await audit('all=true')).toEqual({ items, total });
});
