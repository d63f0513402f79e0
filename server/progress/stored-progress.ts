import { randomUUID } from 'node:crypto';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { initialGameState } from '../../app/core/engine/progress/new-game';
import { normalizeGameState } from '../../app/core/engine/progress/read-state';
import { hashOf } from '../data/secrets';
import type { Server } from '../data/server';
import { Answer } from '../http/answer';

const mostRecent = 200;

// A hash of the state's fields, which changes with a new field. Only rows with another hash are
// checked field by field: that takes longer than all the rest of a sync.
const currentForm = hashOf(JSON.stringify(initialGameState())).slice(0, 16);

/** The stored JSON as it is, for an answer: parsing years of progress would take long. */
export function readProgressText(server: Server, userId: string): string {
  const sql = 'SELECT state FROM progress WHERE userId = ? AND form = ?';
  const stored = server.db.get<{ state: string }>(sql, userId, currentForm);
  return stored?.state ?? JSON.stringify(readProgress(server, userId));
}

/** Puts the state's JSON into the answer as it is. Making it again would take most of the time. */
export function answerWithState<Says extends { state: GameState }>(
  stateText: string,
  rest: Omit<Says, 'state'>,
): Answer<Says> {
  return new Answer(`{"state":${stateText},${JSON.stringify(rest).slice(1)}`, 'application/json');
}

export function readProgress(server: Server, userId: string): GameState {
  const stored = server.db.get<{ state: string; form: string }>(
    'SELECT state, form FROM progress WHERE userId = ?',
    userId,
  );
  if (!stored) return initialGameState();
  const state: unknown = JSON.parse(stored.state);
  return stored.form === currentForm ? (state as GameState) : normalizeGameState(state);
}

/**
 * Reads progress for a change that ends in `writeProgress`. Recent states are cached in memory;
 * their stamp tells whether the database still has the same one, as a change may have been undone.
 */
export function takeProgress(server: Server, userId: string): GameState {
  const recent = server.recentStates.get(userId);
  if (recent) {
    // Not cached until it is written: a caller that fails half-way leaves a wrong state behind.
    server.recentStates.delete(userId);
    const sql = 'SELECT stamp FROM progress WHERE userId = ?';
    const stored = server.db.get<{ stamp: string }>(sql, userId);
    if (stored?.stamp === recent.stamp) return recent.state;
  }
  return readProgress(server, userId);
}

/** Returns the state as JSON. */
export function writeProgress(server: Server, userId: string, state: GameState): string {
  const text = JSON.stringify(state);
  const stamp = randomUUID();
  server.db.run(
    `INSERT INTO progress (userId, state, form, stamp) VALUES (?, ?, ?, ?)
     ON CONFLICT (userId) DO UPDATE SET
       state = excluded.state, form = excluded.form, stamp = excluded.stamp`,
    userId,
    text,
    currentForm,
    stamp,
  );
  const { recentStates } = server;
  recentStates.set(userId, { state, stamp });
  const [oldest] = recentStates.keys();
  if (oldest && recentStates.size > mostRecent) recentStates.delete(oldest);
  return text;
}
