import { addDays, type DayKey, weekStart } from '../days';
import { fnv1a } from '../random';
import {
  type DailyQuest,
  questPool,
  type StreakChest,
  streakChests,
  type WeekChest,
  weekChestId,
  weekChests,
} from './game-config';
import type { GameState } from './game-state';
import type { ChestId } from './id-forms';
import { newDayRecord } from './new-game';
import { currentStreak, hasXp, xpOn } from './streak';

export interface QuestProgress extends DailyQuest {
  /** At most `target`. */
  value: number;
  done: boolean;
  claimed: boolean;
}

export interface WeekNode {
  day: DayKey;
  on: boolean;
  frozen: boolean;
  today: boolean;
  future: boolean;
}

export interface WeekSummary {
  week: DayKey;
  nodes: WeekNode[];
  /** Days that are on or frozen. */
  active: number;
  chests: (WeekChest & { id: ChestId; claimed: boolean; ready: boolean })[];
  xp: number;
  prevXp: number;
  /** The next streak to get a chest for. */
  next: StreakChest | undefined;
}

/** The user key is the profile's id, or `local` without a profile. */
export function dailyQuests(day: DayKey, userKey: string): DailyQuest[] {
  const left = [...questPool];
  const chosen: DailyQuest[] = [];
  let seed = fnv1a(`${day}:${userKey}`);
  while (chosen.length < 3 && left.length > 0) {
    const [quest] = left.splice(seed % left.length, 1) as [DailyQuest];
    seed = fnv1a(`${seed}${quest.id}`);
    if (chosen.every(({ metric }) => metric !== quest.metric)) chosen.push(quest);
  }
  return chosen;
}

export function dailyChestCoins(day: DayKey, userKey: string): number {
  return 30 + (fnv1a(`chest${day}${userKey}`) % 21);
}

export function dailyChestId(day: DayKey): ChestId {
  return `daily:${day}`;
}

/** The quests of the day with what the learner has done of them; `goal` is the daily XP goal. */
export function questProgress(
  state: GameState,
  day: DayKey,
  userKey: string,
  goal: number,
): QuestProgress[] {
  const counted = state.today.day === day ? state.today : newDayRecord(day);
  const claimed = state.quests[day] ?? [];
  return dailyQuests(day, userKey).map((quest) => {
    const { metric, target } = quest;
    const value = metric === 'goal' ? Number(xpOn(state, day) >= goal) : counted[metric];
    return {
      ...quest,
      value: Math.min(value, target),
      done: value >= target,
      claimed: claimed.includes(quest.id),
    };
  });
}

export function weekSummary(state: GameState, day: DayKey): WeekSummary {
  const week = weekStart(day);
  const days = weekDays(week);
  const nodes = days.map((node) => ({
    day: node,
    on: hasXp(state, node),
    frozen: state.frozen.includes(node),
    today: node === day,
    future: node > day,
  }));
  const active = nodes.filter(({ on, frozen }) => on || frozen).length;
  const streak = currentStreak(state, day);
  return {
    week,
    nodes,
    active,
    chests: weekChests.map((chest) => {
      const id = weekChestId(week, chest.days);
      const claimed = state.chests.includes(id);
      return { ...chest, id, claimed, ready: !claimed && active >= chest.days };
    }),
    xp: weekXp(state, week),
    prevXp: weekXp(state, addDays(week, -7)),
    next: streakChests.find(({ n }) => n > streak),
  };
}

/** XP of the seven days from that Monday. */
export function weekXp(state: GameState, week: DayKey): number {
  return weekDays(week).reduce((sum, day) => sum + xpOn(state, day), 0);
}

/** Forgets what was collected more than a week before that day. */
export function pruneQuests(state: GameState, day: DayKey): void {
  const oldest = addDays(day, -7);
  for (const key of Object.keys(state.quests)) {
    if (key < oldest) delete state.quests[key];
  }
}

function weekDays(week: DayKey): DayKey[] {
  return Array.from({ length: 7 }, (_, i) => addDays(week, i));
}
