import type { Course } from '../../content/dsl';
import { randomId } from '../device/ids';
import { loadJson, saveJson, userKey } from '../device/storage';
import type { Profile, UiLocale } from '../engine/account/profile';
import { addDays, type DayKey, dayKey, localMidnight } from '../engine/days';
import { type BoardRow, tourneyBots } from '../engine/game/arena';
import {
  type ArenaAnswerResult,
  type ArenaMatch,
  type FinishedMatch,
  finishDuel,
  finishTourney,
  isFinished,
  matchEvent,
  matchForPlayer,
  type OpenMatch,
  openMatch,
  placeAmong,
  takeAnswer,
} from '../engine/game/arena-match';
import { type ArenaKind, type ArenaState, readArenaState } from '../engine/game/arena-record';
import {
  type ArenaBoard,
  type ArenaStatus,
  arenaStatus,
  longestBoard,
  type RankedRow,
  rankRows,
} from '../engine/game/arena-status';
import type { GameState, LessonEvent } from '../engine/progress/game-state';
import { ApiError } from './api-client';

type Player = Pick<Profile, 'id' | 'name'>;
type Look = Pick<GameState, 'hero' | 'outfit'>;

/** `event` comes with the last answer. It adds the match to the learner's progress. */
export type LocalAnswerResult = ArenaAnswerResult & { event?: LessonEvent };

export const arenaStateKey = (profileId: string) => userKey(profileId, 'arena');

function loadArenaState(profileId: string, now = Date.now()): ArenaState {
  return readArenaState(loadJson<unknown>(arenaStateKey(profileId), null), dayKey(now));
}

const saveArenaState = (profileId: string, record: ArenaState) =>
  saveJson(arenaStateKey(profileId), record);

interface Played {
  match: OpenMatch;
  profileId: string;
}

/** Kept in memory only: reloading the page drops an open match. */
const openMatches = new Map<string, Played>();

function finish({ match, profileId }: Played, isGivenUp = false): FinishedMatch {
  const record = loadArenaState(profileId);
  const finished =
    match.kind === 'duel'
      ? finishDuel(record, match, isGivenUp)
      : finishTourney(record, match, placeAmong(rivalsIn(match), match));
  saveArenaState(profileId, finished.record);
  openMatches.delete(match.id);
  return finished;
}

function rivalsIn({ day, course, questions, locale }: OpenMatch): BoardRow[] {
  return tourneyBots(day, course, 1, questions.length, locale);
}

interface Today {
  day: DayKey;
  endsAt: number;
  rows: RankedRow[];
  me: RankedRow | null;
}

function today(record: ArenaState, course: string, player: Player & Look, locale: UiLocale): Today {
  const { day, tourney } = record;
  const { id, name, hero, outfit } = player;
  const result = Object.hasOwn(tourney, course) ? tourney[course] : undefined;
  const players: BoardRow[] = result
    ? [
        {
          id,
          name,
          score: result.score,
          correct: result.correct,
          ms: result.ms,
          hero,
          outfit,
          me: true,
        },
      ]
    : [];
  const rows = rankRows(players, day, course, locale);
  const endsAt = localMidnight(addDays(day, 1));
  return { day, endsAt, rows, me: rows.find(({ me }) => me) ?? null };
}

/** Does the work of the server's arena on the device, for sessions without a server. */
export const localArena = {
  status(player: Player & Look, course: Course, locale: UiLocale): ArenaStatus {
    const record = loadArenaState(player.id);
    const { endsAt, rows, me } = today(record, course.id, player, locale);
    const players = me ? 1 : 0;
    return { ...arenaStatus(record, course, { endsAt, rows, me, players }), demo: true };
  },

  board(player: Player & Look, course: Course, locale: UiLocale): ArenaBoard {
    const { day, endsAt, rows, me } = today(loadArenaState(player.id), course.id, player, locale);
    return { course: course.id, day, endsAt, rows: rows.slice(0, longestBoard), me, demo: true };
  },

  start(
    kind: ArenaKind,
    course: Course,
    player: Player,
    game: Pick<GameState, 'courses'>,
    locale: UiLocale,
  ): ArenaMatch {
    const record = loadArenaState(player.id);
    const done = Object.hasOwn(game.courses, course.id) ? game.courses[course.id]!.done : undefined;
    const given = { id: randomId('M'), kind, course, record, done, locale, now: Date.now() };
    const match = openMatch(given);
    if (typeof match === 'string') throw new ApiError(match);
    openMatches.set(match.id, { match, profileId: player.id });
    return { ...matchForPlayer(match, record.rating), demo: true };
  },

  answer(matchId: string, i: number, answer: unknown): LocalAnswerResult {
    const open = openMatches.get(matchId);
    const taken = open && takeAnswer(open.match, i, answer, Date.now());
    if (!taken) throw new ApiError('outOfOrder');
    const { match, result } = taken;
    open.match = match;
    if (!isFinished(match)) return result;
    const { outcome } = finish(open);
    return { ...result, done: outcome, event: matchEvent(match, outcome) };
  },

  /** Leaves a match: a duel is lost, a tournament can be started again. */
  leave(matchId: string) {
    const open = openMatches.get(matchId);
    if (!open) return;
    if (open.match.kind === 'duel') {
      open.match = { ...open.match, lastAt: Date.now() };
      finish(open, true);
    } else {
      openMatches.delete(matchId);
    }
  },
};
