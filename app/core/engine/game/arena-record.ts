import type { DayKey } from '../days';
import { isCourseId } from '../progress/id-forms';
import { counters, isRecord, listOf, mapOf } from '../read-data';
import { arenaConfig, type DuelOutcome } from './arena';

export type ArenaKind = 'duel' | 'tourney';

/** A finished match. */
export interface ArenaLogEntry {
  /** Id of the match. */
  id: string;
  kind: ArenaKind;
  course: string;
  result: DuelOutcome | null;
  score: number;
  oppScore: number | null;
  place: number | null;
  /** How far a duel moved the rating. */
  delta: number | null;
  xp: number;
  coins: number;
  at: number;
}

/** What a day's tournament in one course brought. */
export interface TourneyResult {
  score: number;
  correct: number;
  place: number;
  xp: number;
  coins: number;
  /** Time of all answers. */
  ms: number;
}

/** What the arena knows of one learner. */
export interface ArenaState {
  rating: number;
  /** `wins` and `played` count all duels ever. */
  wins: number;
  played: number;
  /** Newest first. */
  log: ArenaLogEntry[];
  /** The day that the fields below are about. */
  day: DayKey;
  duels: number;
  /** In all courses together. */
  tourneys: number;
  /** By course. */
  tourney: Record<string, TourneyResult>;
}

const longestLog = 20;

const isNumber = (value: unknown) => typeof value === 'number' && Number.isFinite(value);

function isLogEntry(value: unknown): value is ArenaLogEntry {
  return (
    isRecord(value) &&
    typeof value.id === 'string' &&
    typeof value.course === 'string' &&
    (value.kind === 'duel' || value.kind === 'tourney') &&
    [value.score, value.xp, value.coins, value.at].every(isNumber) &&
    [value.oppScore, value.place, value.delta].every((n) => n === null || isNumber(n))
  );
}

function readResult(value: unknown): TourneyResult | undefined {
  const empty = { score: 0, correct: 0, place: 1, xp: 0, coins: 0, ms: 0 };
  return isRecord(value) ? counters(empty, value) : undefined;
}

/** Reads the record for a day: counters of another day become 0, unreadable fields get defaults. */
export function readArenaState(stored: unknown, day: DayKey): ArenaState {
  const { log, day: storedDay, tourney } = isRecord(stored) ? stored : {};
  const isToday = storedDay === day;
  const first = { rating: arenaConfig.startRating, wins: 0, played: 0, duels: 0, tourneys: 0 };
  return {
    ...counters(first, stored),
    ...(!isToday && { duels: 0, tourneys: 0 }),
    day,
    log: listOf(log, isLogEntry).slice(0, longestLog),
    tourney: isToday ? mapOf(tourney, isCourseId, readResult) : {},
  };
}

export function withLogged(log: readonly ArenaLogEntry[], entry: ArenaLogEntry): ArenaLogEntry[] {
  return [entry, ...log].slice(0, longestLog);
}
