import type { HeroId, LocalizedText } from '../../../content/dsl';
import type { DayKey } from '../days';
import type { OutfitId } from '../progress/heroes';
import { botShuffle, rand01 } from '../random';
import { tableOf } from '../table-of';
import { type Bot, botName, bots } from './bots';

export const leagueConfig = {
  groupSize: 30,
  promote: 7,
  demote: 5,
  /** Smaller boards send nobody down. */
  minGroupForDemotion: 15,
  /** Computer opponents fill a board up to this many rows. */
  fill: 20,
  /** Coins for the first places, for a promotion and for taking part. */
  rewards: [60, 40, 25],
  promoted: 15,
  base: 5,
} as const;

/** The Russian titles are adjectives to the word «лига». */
export const leagueTiers = tableOf<{ tier: number; color: string; title: LocalizedText }>()([
  {
    tier: 0,
    id: 'bronze',
    color: '#C9824A',
    title: { ru: 'Бронзовая', uz: 'Bronza', en: 'Bronze' },
  },
  {
    tier: 1,
    id: 'silver',
    color: '#B4BFD0',
    title: { ru: 'Серебряная', uz: 'Kumush', en: 'Silver' },
  },
  { tier: 2, id: 'gold', color: '#F4B942', title: { ru: 'Золотая', uz: 'Oltin', en: 'Gold' } },
  {
    tier: 3,
    id: 'turquoise',
    color: '#2CC5B4',
    title: { ru: 'Бирюзовая', uz: 'Feruza', en: 'Turquoise' },
  },
  {
    tier: 4,
    id: 'lapis',
    color: '#5B7CFF',
    title: { ru: 'Лазуритовая', uz: 'Lojuvard', en: 'Lapis' },
  },
  { tier: 5, id: 'ruby', color: '#E8415C', title: { ru: 'Рубиновая', uz: 'Yoqut', en: 'Ruby' } },
  {
    tier: 6,
    id: 'emerald',
    color: '#22B573',
    title: { ru: 'Изумрудная', uz: 'Zumrad', en: 'Emerald' },
  },
  {
    tier: 7,
    id: 'amethyst',
    color: '#A27BFF',
    title: { ru: 'Аметистовая', uz: 'Ametist', en: 'Amethyst' },
  },
  {
    tier: 8,
    id: 'pearl',
    color: '#EDE6F7',
    title: { ru: 'Жемчужная', uz: 'Marvarid', en: 'Pearl' },
  },
  {
    tier: 9,
    id: 'diamond',
    color: '#86E8FF',
    title: { ru: 'Алмазная', uz: 'Olmos', en: 'Diamond' },
  },
]);
export type LeagueTier = (typeof leagueTiers)[number];

export interface LeagueRow {
  id: string;
  name: string;
  /** Earned this week. */
  xp: number;
  hero: HeroId;
  outfit: OutfitId | null;
  bot?: true;
  me?: true;
}

/** A learning day weighs 0.5 to 1.5, a day off nothing. */
function dayWeight(bot: Bot, groupSeed: string, week: DayKey, day: number): number {
  const learns =
    rand01(`${bot.id}${groupSeed}${week}${day}a`) < 0.62 + 0.3 * Math.min(1, bot.diligence);
  return learns ? 0.5 + rand01(`${bot.id}${week}${day}w`) : 0;
}

/** What the bot has earned `progress` days (with fractions) into the week. */
export function botWeekXp(
  bot: Bot,
  groupSeed: string,
  week: DayKey,
  tier: number,
  progress: number,
): number {
  const total = (140 + 110 * tier) * bot.diligence;
  let sum = 0;
  let done = 0;
  for (let day = 0; day < 7; day++) {
    const weight = dayWeight(bot, groupSeed, week, day);
    sum += weight;
    done += weight * Math.min(1, Math.max(0, progress - day));
  }
  return Math.round((total * done) / (sum || 1));
}

/** People who compete in one week. */
interface LeagueGroup {
  groupSeed: string;
  week: DayKey;
  tier: number;
  /** Days into the week, with fractions. */
  progress: number;
  locale: string;
}

export function leagueBots(board: LeagueGroup & { count: number }): LeagueRow[] {
  const { groupSeed, week, tier, progress, locale } = board;
  return botShuffle(bots, `lg${groupSeed}`)
    .slice(0, Math.max(0, board.count))
    .map((bot) => ({
      id: bot.id,
      name: botName(bot, locale),
      xp: botWeekXp(bot, groupSeed, week, tier, progress),
      hero: bot.hero,
      outfit: bot.outfit,
      bot: true,
    }));
}

/** Computer players fill small groups. On a tie they stand above people, who keep their order. */
export function leagueTable<Person extends { xp: number }>(
  group: LeagueGroup,
  people: Person[],
): (Person | LeagueRow)[] {
  const rivals = leagueBots({ ...group, count: leagueConfig.fill - people.length });
  return [...rivals, ...people].sort((a, b) => b.xp - a.xp);
}

/** What a closed week brings; `rank` counts from 0. */
export function leagueOutcome(tier: number, rank: number, size: number) {
  const { promote, demote, minGroupForDemotion, rewards, promoted, base } = leagueConfig;
  const isUp = rank < promote && tier < leagueTiers.length - 1;
  const isDown = size >= minGroupForDemotion && rank >= size - demote && tier > 0;
  return {
    newTier: isUp ? tier + 1 : isDown ? tier - 1 : tier,
    coins: rewards[rank] ?? (isUp ? promoted : base),
  };
}
