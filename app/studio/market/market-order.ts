import type { UiLocale } from '../../core/engine/account/profile';
import type { MarketItem } from '../../core/engine/studio/market';
import { langMatches } from '../../ui/course-languages';

/** Puts courses in the learner's language first, or alone. Otherwise the server's order stays. */
export function inReadingOrder(
  items: readonly MarketItem[],
  locale: UiLocale,
  onlyOwn: boolean,
): MarketItem[] {
  const isOwn = ({ langs }: MarketItem) => langMatches(langs, locale);
  return [...items.filter(isOwn), ...(onlyOwn ? [] : items.filter((item) => !isOwn(item)))];
}
