import type { HeroId } from '../../../content/dsl';
import type { DayKey } from '../days';
import type { ExerciseRef, LessonId } from '../learn/refs';
import type { ChestId } from './chests';
import type { OutfitId } from './heroes';
import type { ShopItemId } from './shop';

export interface LessonRecord {
  /** Best share of right answers, with two decimals. */
  best: number;
  times: number;
  /** When it was last finished. */
  at: number;
}

export interface ExamRecord {
  score: number;
  /** When the record was last written. */
  at: number;
  certId?: string;
  /**
   * Only for authors' courses, which can grow: lessons with this number or a higher one are newer
   * than the exam, and still to be learnt.
   */
  before?: number;
}

export interface CourseRecord {
  done: Record<LessonId, LessonRecord>;
  /** Numbers of the units that were passed by a unit test. */
  skipped: number[];
  /** Set once the final exam is passed. */
  exam?: ExamRecord;
}

export interface MistakeEntry {
  ref: ExerciseRef;
  /** When it was last answered wrong. */
  at: number;
  /** 0 to 3: the higher, the longer until it is due again. */
  box: number;
  due: number;
}

/** What was done on one day. */
export interface DayRecord {
  day: DayKey;
  xp: number;
  lessons: number;
  perfect: number;
  /** The longest run of right answers. */
  combo: number;
  practice: number;
  sec: number;
  correct: number;
  /** Lessons finished for the first time. */
  fresh: number;
}

export type GameStats = Record<
  | 'lessons'
  | 'perfect'
  | 'correct'
  | 'answered'
  | 'seconds'
  | 'maxCombo'
  | 'reviews'
  | 'blitzBest'
  | 'tests'
  | 'exams'
  | 'adsWatched'
  | 'duels'
  | 'duelWins'
  | 'tourneys'
  | 'podiums',
  number
>;

export interface GameState {
  v: 1;
  xp: number;
  coins: number;
  /** The count at the time `heartsAt`; `heartsNow` works out the current one. */
  hearts: number;
  heartsAt: number;
  /** XP by day. */
  days: Record<DayKey, number>;
  /** Missed days that a freeze or a repair covers. */
  frozen: DayKey[];
  courses: Record<string, CourseRecord>;
  /** `freeze`: streak freezes held. */
  inventory: Record<string, number>;
  boostUntil: number;
  heroes: HeroId[];
  hero: HeroId;
  outfits: OutfitId[];
  outfit: OutfitId | null;
  /** Quests whose coins were collected, by day. */
  quests: Record<DayKey, string[]>;
  /** Chests that were opened, oldest first. */
  chests: ChestId[];
  mistakes: MistakeEntry[];
  stats: GameStats;
  /** When each achievement was earned. */
  achievements: Record<string, number>;
  /** The latest day that had an event. */
  today: DayRecord;
  lastEventAt: number;
}

export type SessionKind =
  'lesson' | 'test' | 'practice' | 'review' | 'listen' | 'blitz' | 'cards' | 'exam' | 'duel';

export interface LessonEvent {
  t: 'lesson';
  kind: SessionKind;
  course: string;
  /** For the kind `lesson`. */
  lesson?: LessonId;
  /** For the kind `test`. */
  unit?: number;
  correct: number;
  total: number;
  mistakes: number;
  combo: number;
  sec: number;
  xp: number;
  coins: number;
  wrong?: ExerciseRef[];
  fixed?: ExerciseRef[];
  passed?: boolean;
  /** Id of the certificate, for the kind `exam`. */
  cert?: string;
  /** For the kind `exam` in an author's course: the same as in `ExamRecord`. */
  before?: number;
  /** `arena` and `place` are for the kind `duel`. */
  arena?: 'duel' | 'tourney';
  place?: number | null;
  /** Local hour in which the session ended. */
  hour?: number;
  repeat?: boolean;
  boosted?: boolean;
  heartsLost?: number;
}

/** An event as a screen dispatches it. */
export type GameEventInput =
  | LessonEvent
  | { t: 'purchase'; item: ShopItemId | `hero:${HeroId}` | `outfit:${OutfitId}`; cost: number }
  | { t: 'quest'; quest: string; coins: number }
  | { t: 'chest'; chest: ChestId; coins: number }
  | { t: 'freeze'; day: DayKey }
  | { t: 'hearts'; delta: number; reason: 'mistake' | 'ad' }
  | { t: 'hero'; hero: HeroId }
  | { t: 'outfit'; outfit: OutfitId | null }
  | { t: 'repair'; days: DayKey[]; cost: number }
  | { t: 'grant'; coins?: number; hearts?: number; reason: string }
  | { t: 'import'; xp: number; coins: number }
  /** Removes mistakes in exercises that no longer exist. */
  | { t: 'forget'; refs: ExerciseRef[] };

/** The only way progress changes. The day of a `freeze` is the missed one that it covers. */
export type GameEvent = GameEventInput & { id: string; at: number; day: DayKey };

/**
 * The id with which an event from a clock that was ahead is sent again. Everybody makes the same
 * new id from the old one, so that the event counts once.
 */
export function nextEventId(id: string): string {
  return `${id[0]}${id.slice(2)}${id[1]}`;
}

export const listLimits = { frozen: 400, chests: 400, mistakes: 300 } as const;

function copyData<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copyData) as T;
  const copy = {} as T;
  for (const key in value) copy[key] = copyData(value[key]);
  return copy;
}

export function cloneState(state: GameState): GameState {
  return copyData(state);
}
