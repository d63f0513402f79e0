import { expect, onTestFinished, test } from 'vitest';
import type { Certificate } from '../../app/core/engine/calls';
import { issueCertificate } from '../data/certificates';
import { openServer } from '../data/server';
import { findUser } from '../data/users';
import { testFolder, testServer } from '../test-server';

test('the holder has a list of certificates, and whoever has a number can check it', async () => {
  const data = testFolder();
  const { app, call, clock, register } = testServer({ data });
  const { token, profile } = await register({ name: 'Anna <b>Karimova</b>' });
  const server = openServer({ data }, { now: () => clock.now });
  onTestFinished(() => server.db.close());
  const user = findUser(server, 'id', profile.id)!;
  const python = issueCertificate(server, user, 'python', 0.845);
  clock.now += 1000;
  const logic = issueCertificate(server, user, 'logic', 1);
  server.db.run('UPDATE certificates SET revoked = 1 WHERE id = ?', logic);
  await server.db.onDisk();

  const list = () => call<{ items: Certificate[] }>('GET', '/api/certificates', undefined, token);
  expect((await list()).items).toEqual([
    expect.objectContaining({ id: logic, course: 'logic', revoked: true, issuedAt: clock.now }),
    expect.objectContaining({ id: python, score: 0.845, revoked: false, ageGroup: 'adults' }),
  ]);
  expect(await call('GET', '/api/certificates')).toBe('401 unauthorized');

  const check = async (path: string, language?: string) => {
    const headers = language && { 'accept-language': language };
    const { statusCode, body } = await app.inject({ url: path, ...(headers && { headers }) });
    return `${statusCode} ${body}`;
  };
  const valid = await check(`/en/verify/${python.toLowerCase().replaceAll('-', '')}`);
  expect(valid).toMatch(/^200 .*This certificate is valid/s);
  expect(valid).toContain('Anna &#60;b&#62;Karimova');
  expect(valid).toContain('2 March 2026');
  expect(await check(`/verify/${logic}`)).toMatch(/^200 .*Сертификат отозван/s);
  expect(await check(`/verify/${python}`, 'de-DE,de;q=0.9,en;q=0.8')).toContain('is valid');
  expect(await check(`/verify/${python}`, 'uz,en;q=0.9')).toMatch(
    /Sertifikat haqiqiy.*2026-yil 2-mart/s,
  );
  expect(await check(`/ru/verify/${python}`, 'uz')).toContain('Сертификат действителен');
  expect(await check('/uz/verify/%3Cscript%3E')).toMatch(/^404 .*Bunday sertifikat yo‘q/s);
});
