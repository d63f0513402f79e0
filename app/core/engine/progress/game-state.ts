import { type DayKey, isDayKey } from '../days';
import type { ExerciseRef, LessonId } from '../learn/refs';
import { amount, amountOrNone, counters, isRecord, listOf, mapOf, setOf } from '../read-data';
import {
  gameConfig,
  type HeroId,
  heroDefs,
  type OutfitId,
  outfitDefs,
  type ShopItemId,
} from './game-config';
import {
  type ChestId,
  isChestId,
  isCourseId,
  isExerciseRef,
  isIndex,
  isLessonId,
  isWordId,
} from './id-forms';
import { initialGameState, newDayRecord, type newStats } from './new-game';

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
}

export interface CourseRecord {
  done: Record<LessonId, LessonRecord>;
  /** Units passed by a unit test, counted from 0. */
  skipped: number[];
  /** There once the final exam is passed. */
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

export type GameStats = typeof newStats;

export interface GameState {
  v: 1;
  xp: number;
  coins: number;
  /** The count at `heartsAt`; what it is now says `heartsNow`. */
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
  /** Both for the kind `duel`. */
  arena?: 'duel' | 'tourney';
  place?: number | null;
  /** Local hour at the end. */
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
  | { t: 'import'; xp: number; coins: number };

/** The only way progress changes. The day of a `freeze` is the missed one that it covers. */
export type GameEvent = GameEventInput & { id: string; at: number; day: DayKey };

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

/** Numbers in events are read leniently: what is no finite number counts as 0. */
export function toNumber(value: unknown): number {
  // An object from outside can make the conversion throw.
  const number = typeof value === 'object' ? 0 : Number(value);
  return Number.isFinite(number) ? number : 0;
}

export function clamp(value: number, low: number, high: number): number {
  return Math.max(low, Math.min(high, value));
}

export function round2(x: number): number {
  return Math.round(x * 100) / 100;
}

/** Reads a stored or received state field by field: what is damaged costs only itself. */
export function normalizeGameState(value: unknown): GameState {
  const state = initialGameState();
  if (!isRecord(value)) return state;
  const inventory = mapOf(value.inventory, isWordId, amountOrNone);
  if (inventory.freeze) inventory.freeze = Math.min(inventory.freeze, gameConfig.freezeMax);
  const heroes = setOf(value.heroes, isHeroId);
  return {
    v: 1,
    xp: amount(value.xp),
    coins: amount(value.coins, state.coins),
    hearts: clamp(Math.round(amount(value.hearts, state.hearts)), 0, gameConfig.heartsMax),
    heartsAt: amount(value.heartsAt),
    days: mapOf(value.days, isDayKey, amountOrNone),
    frozen: setOf(value.frozen, isDayKey),
    courses: mapOf(value.courses, isCourseId, readCourse),
    inventory,
    boostUntil: amount(value.boostUntil),
    heroes: heroes.length > 0 ? heroes : state.heroes,
    hero: isHeroId(value.hero) ? value.hero : state.hero,
    outfits: setOf(value.outfits, isOutfitId),
    outfit: isOutfitId(value.outfit) ? value.outfit : null,
    quests: mapOf(value.quests, isDayKey, (ids) => setOf(ids, isWordId)),
    chests: setOf(value.chests, isChestId),
    mistakes: listOf(value.mistakes, isRecord).flatMap(readMistake),
    stats: counters(state.stats, value.stats),
    achievements: mapOf(value.achievements, isWordId, amountOrNone),
    today: readToday(value.today),
    lastEventAt: amount(value.lastEventAt),
  };
}

export function isHeroId(value: unknown): value is HeroId {
  return heroDefs.some((hero) => hero.id === value);
}

export function isOutfitId(value: unknown): value is OutfitId {
  return outfitDefs.some((outfit) => outfit.id === value);
}

function readToday(value: unknown): DayRecord {
  const { day, ...counted } = newDayRecord('');
  const stored = isRecord(value) && isDayKey(value.day) ? value : { day };
  return { day: stored.day as DayKey, ...counters(counted, stored) };
}

function readCourse(value: unknown): CourseRecord | undefined {
  if (!isRecord(value)) return undefined;
  const course: CourseRecord = {
    done: mapOf(value.done, isLessonId, readLesson),
    skipped: setOf(value.skipped, isIndex),
  };
  if (isRecord(value.exam)) {
    const { score, at, certId } = value.exam;
    course.exam = { score: Math.min(1, amount(score)), at: amount(at) };
    if (typeof certId === 'string') course.exam.certId = certId;
  }
  return course;
}

function readLesson(value: unknown): LessonRecord | undefined {
  if (!isRecord(value)) return undefined;
  return {
    best: Math.min(1, amount(value.best)),
    times: amount(value.times, 1),
    at: amount(value.at),
  };
}

function readMistake({ ref, at, box, due }: Record<string, unknown>): MistakeEntry[] {
  if (!isExerciseRef(ref) || !isIndex(box) || box > 3) return [];
  return [{ ref, at: amount(at), box, due: amount(due) }];
}
