import type { LocalizedText } from '../../../content/dsl';
import { tableOf } from '../table-of';
import { gameConfig } from './game-config';

export const levelRanks = tableOf<{ minLevel: number; color: string; title: LocalizedText }>()([
  {
    id: 'novice',
    minLevel: 1,
    color: '#9AA6C8',
    title: { ru: 'Новичок', uz: 'Yangi boshlovchi', en: 'Newbie' },
  },
  {
    id: 'trainee',
    minLevel: 5,
    color: '#2CC5B4',
    title: { ru: 'Стажёр', uz: 'Stajyor', en: 'Trainee' },
  },
  {
    id: 'junior',
    minLevel: 10,
    color: '#4D8BFF',
    title: { ru: 'Джуниор', uz: 'Junior', en: 'Junior' },
  },
  {
    id: 'middle',
    minLevel: 20,
    color: '#8E6CFF',
    title: { ru: 'Мидл', uz: 'Middle', en: 'Middle' },
  },
  {
    id: 'senior',
    minLevel: 35,
    color: '#E2415A',
    title: { ru: 'Сеньор', uz: 'Senior', en: 'Senior' },
  },
  { id: 'lead', minLevel: 50, color: '#F28C28', title: { ru: 'Тимлид', uz: 'Timlid', en: 'Lead' } },
  {
    id: 'architect',
    minLevel: 70,
    color: '#F4B942',
    title: { ru: 'Архитектор', uz: 'Arxitektor', en: 'Architect' },
  },
  {
    id: 'legend',
    minLevel: 90,
    color: '#7FE3FF',
    title: { ru: 'Легенда', uz: 'Afsona', en: 'Legend' },
  },
]);
export type LevelRank = (typeof levelRanks)[number];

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
