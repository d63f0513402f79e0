import { clamp, toNumber, toWhole } from '../numbers';
import { streakChestId, streakChests, type WeekChest, weekChests } from '../progress/chests';
import { gameConfig } from '../progress/game-config';
import { type GameState, listLimits } from '../progress/game-state';
import { changeHearts } from '../progress/hearts';
import { isChestId, isWordId } from '../progress/id-forms';
import { pruneQuests } from '../progress/quests';
import { addFreezes } from '../progress/streak';
import { grantAchievement } from './achievement-rules';
import type { EventRule } from './event-rule';

const { caps, heartsMax } = gameConfig;

export const applyQuest: EventRule = (state, event, { strict }) => {
  const { quest, day } = event;
  const collected = state.quests[day] ?? [];
  if (!isWordId(quest) || collected.includes(quest)) return false;
  const coins = toWhole(event.coins);
  state.quests[day] = [...collected, quest];
  state.coins += strict ? clamp(coins, 0, caps.questCoins) : coins;
  pruneQuests(state, day);
  return true;
};

export const applyChest: EventRule = (state, event, { strict }) => {
  const { chest, at } = event;
  if (!isChestId(chest) || state.chests.includes(chest)) return false;
  const week = weekRow(chest);
  const row = week ?? streakChests.find(({ n }) => chest === streakChestId(n));
  if (strict && !row && /^(week|streak):/.test(chest)) return false;
  const coins = toWhole(event.coins);
  state.coins += strict ? clamp(coins, 0, row?.coins ?? caps.chestCoins) : coins;
  state.chests.push(chest);
  if (week?.freeze) addFreezes(state, week.freeze);
  if (chest.startsWith('daily:')) grantAchievement(state, 'quests', at);
  dropOldChests(state);
  return true;
};

/** Given by the server: a rewarded ad, a coin pack, a place in the league. */
export const applyGrant: EventRule = (state, event, { strict, regenMin }) => {
  if (strict) return false;
  state.coins += Math.max(0, Math.round(toNumber(event.coins)));
  const hearts = clamp(Math.round(toNumber(event.hearts)), 0, heartsMax);
  if (hearts > 0) changeHearts(state, hearts, event.at, regenMin);
  if (event.reason === 'ad') state.stats.adsWatched += 1;
  return true;
};

/** XP and coins earned on a device without an account. They count for no single day. */
export const applyImport: EventRule = (state, event, { strict }) => {
  const [xp, coins] = [toWhole(event.xp), toWhole(event.coins)];
  state.xp += strict ? clamp(xp, 0, caps.importXp) : xp;
  state.coins += strict ? clamp(coins, 0, caps.importCoins) : coins;
  return true;
};

function weekRow(chest: string): WeekChest | undefined {
  if (!chest.startsWith('week:')) return undefined;
  return weekChests.find(({ days }) => chest.endsWith(`:${days}`));
}

/**
 * Drops the ids of daily and week chests first, as their time is over: a streak or unit chest
 * without its id would be offered again. The chest that was just opened always stays.
 */
export function dropOldChests({ chests }: GameState): void {
  while (chests.length > listLimits.chests) {
    const past = chests.findIndex((id) => /^(daily|week):/.test(id));
    chests.splice(past < chests.length - 1 ? Math.max(0, past) : 0, 1);
  }
}
