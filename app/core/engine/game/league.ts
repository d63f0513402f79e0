import type { DayKey } from '../days';
import type { HeroId, OutfitId } from '../progress/game-config';
import { botShuffle, rand01 } from '../random';
import { type Bot, botName, bots } from './bots';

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

export function leagueBots(board: {
  groupSeed: string;
  week: DayKey;
  tier: number;
  progress: number;
  count: number;
  locale: string;
}): LeagueRow[] {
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
