import { randomBytes } from 'node:crypto';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { Tries } from '../http/tries';
import { type Settings, withDefaults } from '../settings';
import { Database } from './database';

/** What handlers work with. Tests bring their own clock and random source. */
export interface Server {
  settings: Settings;
  db: Database;
  now: () => number;
  random: (bytes: number) => Buffer;
  tries: Tries;
  /** By user, the one written last at the end. */
  recentStates: Map<string, { state: GameState; stamp: string }>;
}

/** Opens the data. Whoever opens it closes `db` at the end. */
export function openServer(
  given: Partial<Settings>,
  { now = Date.now, random = randomBytes }: Partial<Pick<Server, 'now' | 'random'>> = {},
): Server {
  const settings = withDefaults(given);
  return {
    settings,
    db: new Database(settings.data),
    now,
    random,
    tries: new Tries(now, settings.triesFactor),
    recentStates: new Map(),
  };
}
