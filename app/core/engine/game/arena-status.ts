import type { Course } from '../../../content/dsl';
import type { UiLocale } from '../account/profile';
import type { DayKey } from '../days';
import {
  type ArenaRank,
  arenaConfig,
  arenaRankFor,
  type BoardRow,
  mergeBoard,
  tourneyBots,
} from './arena';
import { tourneyQuestionSet } from './arena-questions';
import type { ArenaLogEntry, ArenaState, TourneyResult } from './arena-record';

export interface RankedRow extends BoardRow {
  place: number;
}

export interface TourneyInfo {
  course: string;
  day: DayKey;
  /** The unit that the day's tournament is about. */
  unit: number;
  unitTitle: string | null;
  endsAt: number;
  /** Number of questions. */
  total: number;
  state: 'new' | 'open' | 'done';
  mine: Omit<TourneyResult, 'ms'> | null;
  /** Learners who have played today. */
  players: number;
  top: RankedRow[];
}

export interface ArenaStatus {
  rating: number;
  rank: ArenaRank['id'];
  /** From 0 to 1. */
  progress: number;
  /** The rating at which the next rank begins; null at the highest one. */
  nextAt: number | null;
  duelsToday: number;
  rewardedLeft: number;
  tourneysToday: number;
  tourneyRewardsLeft: number;
  wins: number;
  played: number;
  tourney: TourneyInfo | null;
  recent: ArenaLogEntry[];
  demo?: true;
}

export interface ArenaBoard {
  course: string;
  day: DayKey;
  endsAt: number;
  rows: RankedRow[];
  /** The learner's row, also when it stands further down. */
  me: RankedRow | null;
  demo?: true;
}

const topRows = 5;
const recentGames = 6;
export const longestBoard = 30;

/** Computer players fill up the board of a quiet day. */
export function rankRows(
  players: readonly BoardRow[],
  day: DayKey,
  course: string,
  locale: UiLocale,
): RankedRow[] {
  const bots = tourneyBots(day, course, players.length, arenaConfig.tourneyQuestions, locale);
  return mergeBoard(players, bots).map((row, i) => ({ ...row, place: i + 1 }));
}

interface Today {
  endsAt: number;
  /** The first rows of the board: at least as many as are shown here. */
  rows: readonly RankedRow[];
  players: number;
  /** The learner's own row, if there is one. */
  me: RankedRow | null;
  /** The learner has begun the tournament and not finished it. */
  isOpen?: boolean;
}

export function arenaStatus(record: ArenaState, course: Course, today: Today): ArenaStatus {
  const { rating, wins, played, duels, tourneys, log } = record;
  const { rank, next, progress } = arenaRankFor(rating);
  return {
    rating,
    rank: rank.id,
    progress,
    nextAt: next?.min ?? null,
    duelsToday: duels,
    rewardedLeft: Math.max(0, arenaConfig.dailyRewarded - duels),
    tourneysToday: tourneys,
    tourneyRewardsLeft: Math.max(0, arenaConfig.dailyTourneys - tourneys),
    wins,
    played,
    tourney: tourneyInfo(record, course, today),
    recent: log.slice(0, recentGames),
  };
}

function tourneyInfo({ day, tourney }: ArenaState, course: Course, today: Today): TourneyInfo {
  const { endsAt, rows, players, me, isOpen } = today;
  const { unit, questions } = tourneyQuestionSet(course, day);
  const result = Object.hasOwn(tourney, course.id) ? tourney[course.id] : undefined;
  return {
    course: course.id,
    day,
    unit,
    unitTitle: course.units[unit]?.title ?? null,
    endsAt,
    total: questions.length,
    state: result ? 'done' : isOpen ? 'open' : 'new',
    mine: result ? mineOf(result, me) : null,
    players,
    top: rows.slice(0, topRows),
  };
}

/** Shows the current place: others may have got ahead since the reward was given. */
function mineOf({ ms, ...result }: TourneyResult, me: RankedRow | null): TourneyInfo['mine'] {
  return { ...result, place: me?.place ?? result.place };
}
