import { type GameState, normalizeGameState } from '../app/core/engine/game-state';
import type { Server } from './route';

export function readProgress(server: Server, userId: string): GameState {
  const stored = server.db.get<{ state: string }>(
    'SELECT state FROM progress WHERE userId = ?',
    userId,
  );
  return normalizeGameState(stored && JSON.parse(stored.state));
}

export function writeProgress(server: Server, userId: string, state: GameState) {
  server.db.run(
    'INSERT OR REPLACE INTO progress (userId, state) VALUES (?, ?)',
    userId,
    JSON.stringify(state),
  );
}
