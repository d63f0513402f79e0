import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { expect, test } from 'vitest';
import { testFolder } from '../test-server';
import { PageFiles } from './page-files';

test('a file that hundreds ask for at once is read and compressed once', async () => {
  const folder = testFolder();
  writeFileSync(join(folder, 'app.js'), 'text '.repeat(1000));
  const page = new PageFiles(folder);
  const sent = new Set<unknown>();
  const reply = { code: () => reply, headers: () => reply, header: () => reply, send };
  function send(body: unknown) {
    sent.add(body);
    return reply;
  }
  const request = { url: '/app.js', headers: { 'accept-encoding': 'br' } };
  const ask = () => page.send(request as FastifyRequest, reply as unknown as FastifyReply);
  await Promise.all(Array.from({ length: 300 }, ask));
  expect(sent.size).toBe(1);
});
