import { randomBytes } from 'node:crypto';
import type { Agent } from 'node:https';
import type { CourseOutline } from '../../app/core/catalog/outlines';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { outsideAgent } from '../http/outside-agent';
import { Tries } from '../http/tries';
import { type Settings, withDefaults } from '../settings';
import { readOutlines } from './authors-outlines';
import { Database } from './database';
import { restoreSettings } from './kept-settings';
import { openKeys, type ServerKeys } from './keys';

// About 0.2 s and 32 MB for each guess at a password.
const passwordCost = { N: 2 ** 15, r: 8, p: 3 };

/** What handlers work with. */
export interface Server {
  /** To be read at each use: `changeSettings` changes them while the server runs. */
  readonly settings: Readonly<Settings>;
  db: Database;
  now: () => number;
  random: (bytes: number) => Buffer;
  /** Not a setting: a change could only weaken the stored passwords. */
  passwordCost: typeof passwordCost;
  /** For requests to addresses that devices name, such as their push services. */
  outsideAgent: Agent;
  keys: ServerKeys;
  tries: Tries;
  /** Outlines of all authors' courses ever published. Lessons in unknown courses don't count. */
  authorsOutlines: Map<string, CourseOutline>;
  /** Progress of those who synced lately, by user id; the latest is last. */
  recentStates: Map<string, { state: GameState; stamp: string }>;
}

/** The parts of the server that tests can replace. */
export type Replaceable = Pick<Server, 'now' | 'random' | 'passwordCost' | 'outsideAgent'>;

/** Opens the data. Whoever opens it closes `db` at the end. */
export function openServer(given: Partial<Settings>, replaced: Partial<Replaceable> = {}): Server {
  const { now = Date.now } = replaced;
  const settings = withDefaults(given);
  const db = new Database(settings.data);
  const keys = openKeys(settings.data);
  restoreSettings({ settings, db, keys });
  return {
    settings,
    db,
    now,
    random: randomBytes,
    passwordCost,
    outsideAgent,
    ...replaced,
    keys,
    tries: new Tries(now, settings.triesFactor),
    authorsOutlines: readOutlines(db),
    recentStates: new Map(),
  };
}
