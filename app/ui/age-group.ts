import type { AgeGroup, LocalizedText } from '../content/dsl';
import type { UiLocale } from '../core/engine/account/profile';
import type { TextKey } from '../core/text';

export const ageGroupRanges: Record<AgeGroup, string> = {
  kids: '6–11',
  teens: '12–17',
  adults: '18+',
};

const ageGroupTitles: Record<AgeGroup, LocalizedText> = {
  kids: { ru: 'Дети', uz: 'Bolalar', en: 'Kids' },
  teens: { ru: 'Подростки', uz: 'O‘smirlar', en: 'Teens' },
  adults: { ru: 'Взрослые', uz: 'Kattalar', en: 'Adults' },
};

export function ageGroupLabel(group: AgeGroup, locale: UiLocale): string {
  return ageGroupTitles[group][locale];
}

/** The key of the text that tells how deep explanations go for the group. */
export function groupLevelKey(group: AgeGroup | null | undefined) {
  if (group === 'kids') return 'grp.level_easy' satisfies TextKey;
  if (group === 'adults') return 'grp.level_deep' satisfies TextKey;
  return 'grp.level_standard' satisfies TextKey;
}
