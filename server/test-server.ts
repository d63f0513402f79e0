import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished, vi } from 'vitest';
import type { Profile } from '../app/core/engine/account/profile';
import type { GameState } from '../app/core/engine/progress/game-state';
import { createApp } from './app';
import { inMemory } from './data/database';
import type { Replaceable } from './data/server';
import type { Route } from './route';
import type { Settings } from './settings';

export interface SignedIn {
  token: string;
  profile: Profile;
  state: GameState;
  broughtCoins?: number;
}

/** A Monday evening in Tashkent. */
export const monday = Date.UTC(2026, 2, 2, 13);

export const anna = {
  phone: '+998901234567',
  password: 'secret1',
  name: 'Anna Karimova',
  birthDate: '2000-05-20',
  consent: true,
  locale: 'ru',
};

export function testFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'orvix-'));
  // Tries again while the server still writes, such as a text message after its answer.
  onTestFinished(() => vi.waitFor(() => rmSync(folder, { recursive: true })));
  return folder;
}

/** As cheap as possible: otherwise the tests would spend most of their time hashing passwords. */
export const passwordCost = { N: 16, r: 8, p: 1 };

/** The real server without a network, with a clock that the test moves. */
export function testServer(
  settings: Partial<Settings> = {},
  routes?: Route[],
  replaced: Partial<Replaceable> = {},
) {
  const clock = { now: monday };
  const app = createApp(
    { data: inMemory, ...settings },
    { now: () => clock.now, passwordCost, ...replaced, ...(routes && { routes }) },
  );
  onTestFinished(() => app.close());

  /** The answer's body; of a refusal its status and code, such as `403 forbidden`. */
  async function call<T = unknown>(
    method: Route['method'],
    url: string,
    body?: object,
    token = '',
  ): Promise<T> {
    const headers = {
      'content-type': 'application/json',
      'x-device': 'device-of-the-test',
      ...(token && { authorization: `Bearer ${token}` }),
    };
    const answer = await app.inject({ method, url, headers, ...(body && { payload: body }) });
    const data = answer.body ? answer.json() : undefined;
    return answer.statusCode < 400 ? data : (`${answer.statusCode} ${data.error}` as T);
  }

  const register = (changed: object = {}) =>
    call<SignedIn>('POST', '/api/auth/register', { ...anna, ...changed });

  return { app, call, clock, register };
}
