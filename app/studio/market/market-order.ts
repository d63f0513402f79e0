import type { UiLocale } from '../../core/engine/account/profile';
import type { MarketItem } from '../../core/engine/studio/market';
import { langMatches } from '../../ui/course-languages';

/** Courses in the learner's language come first, or alone; within both halves the server's order stays. */
export function inReadingOrder(
  items: readonly MarketItem[],
  locale: UiLocale,
  onlyOwn: boolean,
): MarketItem[] {
  const isOwn = ({ langs }: MarketItem) => langMatches(langs, locale);
  return [...items.filter(isOwn), ...(onlyOwn ? [] : items.filter((item) => !isOwn(item)))];
}
