import { finishDuel, type OpenMatch } from '../../app/core/engine/game/arena-match';
import { type ArenaState, readArenaState } from '../../app/core/engine/game/arena-record';
import { platformDay } from '../data/clock';
import type { Server } from '../data/server';

/** Pages don't report that somebody leaves a duel. Without an answer for so long, it was left. */
const leftAfterMs = 120_000;

export function readOpenMatches({ db }: Server, userId: string): OpenMatch[] {
  const sql = 'SELECT match FROM arenaMatches WHERE userId = ? AND match IS NOT NULL';
  return db.all<{ match: string }>(sql, userId).map(({ match }) => JSON.parse(match));
}

export function saveRecord({ db }: Server, userId: string, record: ArenaState) {
  db.run(
    `INSERT INTO arenaRecords (userId, record) VALUES (?, ?)
     ON CONFLICT (userId) DO UPDATE SET record = excluded.record`,
    ...[userId, JSON.stringify(record)],
  );
}

/**
 * The learner's arena record of today. It first counts the duels that they have left as lost: those
 * without an answer for long, and all of them when another match `begins`. Call within `db.change`.
 */
export function takeRecord(server: Server, userId: string, { begins = false } = {}): ArenaState {
  const { db } = server;
  const now = server.now();
  const sql = 'SELECT record FROM arenaRecords WHERE userId = ?';
  const stored = db.get<{ record: string }>(sql, userId);
  let record: unknown = stored && JSON.parse(stored.record);
  for (const match of readOpenMatches(server, userId)) {
    const leftAt = match.lastAt + leftAfterMs;
    if (match.kind !== 'duel' || (leftAt > now && !begins)) continue;
    db.run('DELETE FROM arenaMatches WHERE id = ?', match.id);
    // Without an answer it isn't lost: the page may never have received the match.
    if (match.answers.length === 0) continue;
    const lastAt = Math.min(now, leftAt);
    const then = readArenaState(record, platformDay(lastAt));
    const lost = finishDuel(then, { ...match, lastAt }, true);
    saveRecord(server, userId, lost.record);
    record = lost.record;
  }
  return readArenaState(record, platformDay(now));
}
