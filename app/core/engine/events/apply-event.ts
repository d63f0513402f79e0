import { type DayKey, isDayKey } from '../days';
import { gameConfig } from '../progress/game-config';
import { cloneState, type GameEvent, type GameState } from '../progress/game-state';
import { levelInfo } from '../progress/levels';
import { newDayRecord } from '../progress/new-game';
import { amountOrNone, isRecord } from '../read-data';
import { checkAchievements } from './achievement-rules';
import { applyChest, applyGrant, applyImport, applyQuest } from './coin-events';
import { applyFreeze, applyHearts, applyRepair } from './day-events';
import type { ApplyOptions, EventFields, EventRule } from './event-rule';
import { applyForget, applyLesson } from './lesson-event';
import { applyHero, applyOutfit, applyPurchase } from './shop-events';

const rules: Record<GameEvent['t'], EventRule> = {
  lesson: applyLesson,
  purchase: applyPurchase,
  quest: applyQuest,
  chest: applyChest,
  freeze: applyFreeze,
  hearts: applyHearts,
  hero: applyHero,
  outfit: applyOutfit,
  grant: applyGrant,
  repair: applyRepair,
  import: applyImport,
  forget: applyForget,
};

/**
 * Changes the state by one event and says whether it took the event. A refused event changes
 * nothing but the day counter.
 */
export function applyEvent(state: GameState, event: unknown, options: ApplyOptions = {}): boolean {
  if (!isSound(event) || (options.strict && isOverDailyLimit(event.day, options))) return false;
  const rule = ruleFor(event.t);
  if (!rule) return false;
  const { today, xp } = state;
  if (event.day > today.day) state.today = newDayRecord(event.day);
  if (!rule(state, event, options)) {
    state.today = today;
    return false;
  }
  if (state.xp !== xp) {
    const gained = levelInfo(state.xp).level - levelInfo(xp).level;
    state.coins += Math.max(0, gained) * gameConfig.coinsPerLevel;
  }
  state.lastEventAt = Math.max(state.lastEventAt, event.at);
  checkAchievements(state, event, options);
  return true;
}

/** The state after these events; refused ones are left out. The given state stays as it is. */
export function replayEvents(
  base: GameState,
  events: readonly unknown[],
  options?: ApplyOptions,
): GameState {
  const state = cloneState(base);
  for (const event of events) applyEvent(state, event, options);
  return state;
}

function isSound(event: unknown): event is EventFields & { t: unknown } {
  return isRecord(event) && amountOrNone(event.at) !== undefined && isDayKey(event.day);
}

function isOverDailyLimit(day: DayKey, { dayCounter }: ApplyOptions): boolean {
  if (!dayCounter) return false;
  dayCounter[day] = (dayCounter[day] ?? 0) + 1;
  return dayCounter[day] > gameConfig.caps.eventsPerDay;
}

function ruleFor(type: unknown): EventRule | undefined {
  const known = typeof type === 'string' && Object.hasOwn(rules, type);
  return known ? rules[type as GameEvent['t']] : undefined;
}
