import type { UiLocale } from '../../core/engine/account/profile';
import type { MarketItem } from '../../core/engine/studio/market';
import { langMatches } from '../../ui/course-languages';

/** Puts courses in the learner's language first, or alone. Otherwise the server's order stays. */
export function inReadingOrder(
  items: readonly MarketItem[],
  locale: UiLocale,
  onlyMyLanguage: boolean,
): MarketItem[] {
  const isInMyLanguage = ({ langs }: MarketItem) => langMatches(langs, locale);
  return [
    ...items.filter(isInMyLanguage),
    ...(onlyMyLanguage ? [] : items.filter((item) => !isInMyLanguage(item))),
  ];
}
