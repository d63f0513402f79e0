import { call } from '../../core/api/call';
import { localArena } from '../../core/api/local-arena';
import { randomId } from '../../core/device/ids';
import { loadJson, removeKey, saveJson } from '../../core/device/storage';
import { dayKey } from '../../core/engine/days';
import type { ArenaAnswerResult, ArenaMatch } from '../../core/engine/game/arena-match';
import type { ArenaKind } from '../../core/engine/game/arena-record';
import type { ArenaBoard, ArenaStatus } from '../../core/engine/game/arena-status';
import { useAppStore } from '../../core/store';

// Without a server session `localArena` asks, judges and ranks on the device.

/** The player of a match on the device; undefined in a server session. */
function devicePlayer() {
  const { session, profile, game } = useAppStore.getState();
  if (session?.mode === 'server' || !profile) return undefined;
  return { id: profile.id, name: profile.name, hero: game.hero, outfit: game.outfit };
}

export async function loadArena(course: string): Promise<ArenaStatus> {
  const { locale, loadCourse } = useAppStore.getState();
  const player = devicePlayer();
  return player
    ? localArena.status(player, await loadCourse(course), locale)
    : call('GET /api/arena/status', { query: { course, locale } });
}

export async function loadBoard(course: string): Promise<ArenaBoard> {
  const { locale, loadCourse } = useAppStore.getState();
  const player = devicePlayer();
  return player
    ? localArena.board(player, await loadCourse(course), locale)
    : call('GET /api/arena/board', { query: { course, locale } });
}

export async function startMatch(kind: ArenaKind, course: string): Promise<ArenaMatch> {
  const { locale, loadCourse, game } = useAppStore.getState();
  const player = devicePlayer();
  if (player) return localArena.start(kind, await loadCourse(course), player, game, locale);
  return withId(kind, course, (request) =>
    call('POST /api/arena/start', { body: { kind, course, locale, request } }),
  );
}

/**
 * Sends a request with an id that stays the same until the reply comes, also after a reload or
 * another game. By it the server knows that the next question was on no screen yet: whoever goes on
 * with a tournament after a lost reply loses no question.
 */
async function withId<T>(kind: ArenaKind, course: string, send: (id: string) => Promise<T>) {
  const key = `ovx.arenaStart.${kind}.${course}`;
  const id = loadJson(key, randomId());
  saveJson(key, id);
  const reply = await send(id);
  removeKey(key);
  return reply;
}

/** The answer to the last question brings the reward at once, in case the page is closed. */
export async function sendAnswer(
  { matchId, kind, course, demo }: ArenaMatch,
  i: number,
  answer: number | boolean | null,
): Promise<ArenaAnswerResult> {
  const { dispatch, sync } = useAppStore.getState();
  if (demo) {
    const { event, ...result } = localArena.answer(matchId, i, answer);
    if (event) dispatch(event);
    return result;
  }
  const at = Date.now();
  const body = { matchId, i, answer, day: dayKey(at), at };
  const result = await withId(kind, course, (request) =>
    call('POST /api/arena/answer', { body: { ...body, request }, timeout: 12_000 }),
  );
  if (result.done) sync(true);
  return result;
}

/** Only for matches on the device: the server notices an abandoned match by itself. */
export function leaveMatch({ matchId, demo }: ArenaMatch) {
  if (demo) localArena.leave(matchId);
}
