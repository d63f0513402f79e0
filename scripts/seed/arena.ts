import { dayMs } from '../../app/core/engine/days';
import type { OpenMatch } from '../../app/core/engine/game/arena-match';
import type { ArenaKind } from '../../app/core/engine/game/arena-record';
import { rand01 } from '../../app/core/engine/random';
import { platformDayStart } from '../../server/data/clock';
import type { User } from '../../server/data/users';
import { answerQuestion, startMatch } from '../../server/game/arena-matches';
import type { Seed } from './seed';

/** Today's tournament in Python with some of the learners, one of whom has also fought duels. */
export async function seedArena(seed: Seed) {
  const { server, clock } = seed;
  const learners = server.db.all<User>(
    "SELECT * FROM users WHERE role = 'student' AND activeAt > ? ORDER BY createdAt LIMIT 9",
    Date.now() - 7 * dayMs,
  );
  clock.now = Math.max(platformDayStart(Date.now()), Date.now() - 3_600_000);
  for (const [i, user] of learners.entries()) {
    if (i === 0) for (let n = 0; n < 5; n++) await play(seed, user, 'duel');
    await play(seed, user, 'tourney');
  }
}

async function play({ server, clock }: Seed, user: User, kind: ArenaKind) {
  const body = { kind, course: 'python', locale: user.locale };
  const { matchId } = await startMatch(server, { user, body });
  const sql = 'SELECT match FROM arenaMatches WHERE id = ?';
  const { questions }: OpenMatch = JSON.parse(
    server.db.get<{ match: string }>(sql, matchId)!.match,
  );
  for (const [i, { ex }] of questions.entries()) {
    const luck = (what: string) => rand01(`${user.name} ${clock.now} ${what}`);
    clock.now += 3000 + Math.round(luck('time') * 6000);
    const right = ex.type === 'tf' ? ex.truth : ex.answer;
    answerQuestion(server, {
      user,
      body: { matchId, i, answer: luck('knows') < 0.8 ? right : null },
    });
  }
}
