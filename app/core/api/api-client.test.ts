import { createServer, type IncomingHttpHeaders, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { apiRequest, getDeviceId, setAuthToken } from './api-client';

let answer: RequestListener;
const server = createServer((request, response) => answer(request, response));
let address: string;

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test.each([
  [401, '{"error":"wrongCredentials"}', 'wrongCredentials'],
  [401, '', 'unauthorized'],
  [429, '<h1>Slow down</h1>', 'tooMany'],
  [500, '{"error":""}', 'generic'],
])('status %i with %s fails with the code %3$s', async (status, body, code) => {
  vi.stubGlobal('OVX_CONFIG', { api: address });
  answer = (_, response) => response.writeHead(status).end(body);
  await expect(apiRequest('GET', '/api/me')).rejects.toMatchObject({ code, status });
});

test('the page of a captive portal confirms nothing', async () => {
  vi.stubGlobal('OVX_CONFIG', { api: address });
  answer = (_, response) => response.writeHead(200).end('<h1>Welcome to our Wi-Fi</h1>');
  await expect(apiRequest('DELETE', '/api/me')).rejects.toMatchObject({ code: 'network' });
});

test('without a server nothing is sent; without an answer in time the network is to blame', async () => {
  vi.stubGlobal('OVX_CONFIG', { api: null });
  await expect(apiRequest('GET', '/api/me')).rejects.toMatchObject({ code: 'needServer' });

  vi.stubGlobal('OVX_CONFIG', { api: address });
  // The head arrives, the rest never does.
  answer = (_, response) => void response.writeHead(200).write('{');
  const slow = apiRequest('GET', '/api/me', undefined, { timeout: 50 });
  await expect(slow).rejects.toMatchObject({ code: 'network', status: 0 });
});

test('a request says who sends it, and an empty answer is no failure', async () => {
  vi.stubGlobal('OVX_CONFIG', { api: `${address}/` });
  setAuthToken('secret');
  let seen: { url?: string; headers?: IncomingHttpHeaders } = {};
  answer = ({ url, headers }, response) => {
    seen = { url, headers };
    response.writeHead(204).end();
  };
  expect(await apiRequest('GET', '/api/me')).toBeNull();
  expect(seen).toMatchObject({
    url: '/api/me',
    headers: {
      'content-type': 'application/json',
      'x-device': getDeviceId(),
      authorization: 'Bearer secret',
    },
  });
  expect(getDeviceId()).toMatch(/^[\w-]{16,64}$/);
});
