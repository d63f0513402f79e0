import type { HeroId } from '../../../content/dsl';
import { type DayKey, dayKey, isDayKey } from '../days';
import { clamp } from '../numbers';
import { amount, amountOrNone, counters, isRecord, listOf, mapOf, setOf } from '../read-data';
import { gameConfig } from './game-config';
import type { CourseRecord, DayRecord, GameState, LessonRecord, MistakeEntry } from './game-state';
import { heroDefs, type OutfitId, outfitDefs } from './heroes';
import { isChestId, isCourseId, isExerciseRef, isIndex, isLessonId, isWordId } from './id-forms';
import { withoutFutureTimes } from './mistakes';
import { initialGameState, newDayRecord } from './new-game';

/** Reads a stored or received state field by field, and leaves out only what is damaged. */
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

/**
 * For progress that no server checks. Times that were written while the device's clock was ahead
 * are moved back to now: otherwise hearts, quests and mistakes would stand still until then, and a
 * boost would last that long. Future `days` stay, as something was learnt on them.
 */
export function withoutFuture(state: GameState, now: number): GameState {
  const { heartsAt, today, lastEventAt } = state;
  const day = dayKey(now);
  if (Math.max(heartsAt, lastEventAt) <= now && today.day <= day) return state;
  return {
    ...state,
    heartsAt: Math.min(heartsAt, now),
    boostUntil: rightBoostEnd(state, now),
    today: today.day > day ? newDayRecord(day) : today,
    mistakes: withoutFutureTimes(state.mistakes, now),
    lastEventAt: Math.min(lastEventAt, now),
  };
}

/** A boost that was bought while the clock was ahead keeps the time that was left of it. */
export function rightBoostEnd({ boostUntil, lastEventAt }: GameState, now: number): number {
  return Math.max(0, boostUntil - Math.max(0, lastEventAt - now));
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
    const { score, at, certId, before } = value.exam;
    course.exam = { score: Math.min(1, amount(score)), at: amount(at) };
    if (typeof certId === 'string') course.exam.certId = certId;
    if (isIndex(before)) course.exam.before = before;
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
