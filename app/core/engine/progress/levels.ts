import { gameConfig, type LevelRank, levelRanks } from './game-config';

export interface LevelInfo {
  level: number;
  /** Total XP at which the level began. */
  from: number;
  /** Total XP of the next level; at the highest level the same as `from`. */
  to: number;
  /** 0 to 1 within the level. */
  progress: number;
}

export function xpForLevel(level: number): number {
  return level <= 1 ? 0 : 15 * (level - 1) * (level + 4);
}

export function levelInfo(xp: number): LevelInfo {
  let level = 1;
  while (level < gameConfig.levelMax && xp >= xpForLevel(level + 1)) level += 1;
  const from = xpForLevel(level);
  const to = level === gameConfig.levelMax ? from : xpForLevel(level + 1);
  return { level, from, to, progress: to === from ? 1 : (xp - from) / (to - from) };
}

export function rankForLevel(level: number): LevelRank {
  return levelRanks.findLast((rank) => rank.minLevel <= level) ?? (levelRanks[0] as LevelRank);
}
