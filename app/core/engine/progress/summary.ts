import { defaultGoal, isGuest, type Profile } from '../account/profile';
import { type DayKey, dayKey, weekStart } from '../days';
import type { ServerConfig } from '../server-config';
import { gameConfig, type LevelRank } from './game-config';
import type { GameState } from './game-state';
import { heartsNow } from './hearts';
import type { ChestId } from './id-forms';
import { type LevelInfo, levelInfo, rankForLevel } from './levels';
import { dueMistakes } from './mistakes';
import { dailyChestCoins, dailyChestId, type QuestProgress, questProgress, weekXp } from './quests';
import { type StreakInfo, streakInfo, xpOn } from './streak';

/** What most screens show of a learner's day. */
export interface GameSummary {
  today: DayKey;
  /** Children never lose hearts. */
  heartsFree: boolean;
  hearts: number;
  /** When the next heart comes; 0 when none is missing. */
  heartsNextAt: number;
  streak: StreakInfo;
  level: LevelInfo;
  rank: LevelRank;
  /** XP a day. */
  goal: number;
  todayXp: number;
  quests: QuestProgress[];
  chestId: ChestId;
  chestReady: boolean;
  chestCoins: number;
  chestOpened: boolean;
  weekXp: number;
  mistakesDue: number;
  mistakesTotal: number;
  /** Milliseconds of double XP left. */
  boostLeft: number;
}

/** Coins for money. The price is in whole Uzbek sums, the bonus a percentage shown as a badge. */
export interface CoinPack {
  id: string;
  coins: number;
  price: number;
  bonus?: number;
}

const defaultCoinPacks: CoinPack[] = [
  { id: 's', coins: 300, price: 9900 },
  { id: 'm', coins: 800, price: 19_900, bonus: 15 },
  { id: 'l', coins: 2000, price: 39_900, bonus: 35 },
];

export function gameSummary(
  game: GameState,
  profile: Profile | null | undefined,
  now: number,
  regenMin?: number,
): GameSummary {
  const today = dayKey(now);
  const userKey = profile?.id ?? 'local';
  const goal = profile?.goal || defaultGoal;
  const heartsFree = profile?.ageGroup === 'kids';
  const { hearts, nextAt } = heartsNow(game, now, regenMin);
  const level = levelInfo(game.xp);
  const quests = questProgress(game, today, userKey, goal);
  const chestId = dailyChestId(today);
  const chestOpened = game.chests.includes(chestId);
  return {
    today,
    heartsFree,
    hearts: heartsFree ? gameConfig.heartsMax : hearts,
    heartsNextAt: nextAt,
    streak: streakInfo(game, today),
    level,
    rank: rankForLevel(level.level),
    goal,
    todayXp: xpOn(game, today),
    quests,
    chestId,
    chestReady: !chestOpened && quests.every(({ claimed }) => claimed),
    chestCoins: dailyChestCoins(today, userKey),
    chestOpened,
    weekXp: weekXp(game, weekStart(today)),
    mistakesDue: dueMistakes(game, now).length,
    mistakesTotal: game.mistakes.length,
    boostLeft: Math.max(0, game.boostUntil - now),
  };
}

export function isAdFree(profile: Profile | null | undefined): boolean {
  return profile?.ageGroup === 'kids' || isGuest(profile);
}

export function priceList(config: ServerConfig | null | undefined): { coinPacks: CoinPack[] } {
  return { coinPacks: config?.shop?.coinPacks ?? defaultCoinPacks };
}

/** Money buys coins only on the server, and never for children. */
export function canBuyCoins(
  session: { mode: 'server' | 'local' } | null | undefined,
  profile: Profile | null | undefined,
): boolean {
  return session?.mode === 'server' && profile?.ageGroup !== 'kids';
}
