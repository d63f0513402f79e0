import type { AgeGroup } from '../content/dsl';
import { ageGroupTitles } from '../core/engine/account/age';
import type { UiLocale } from '../core/engine/account/profile';
import type { TextKey } from '../core/text';

export function ageGroupLabel(group: AgeGroup, locale: UiLocale): string {
  return ageGroupTitles[group][locale];
}

/** The key of the text that tells how deep explanations go for the group. */
export function groupLevelKey(group: AgeGroup | null | undefined) {
  if (group === 'kids') return 'grp.level_easy' satisfies TextKey;
  if (group === 'adults') return 'grp.level_deep' satisfies TextKey;
  return 'grp.level_standard' satisfies TextKey;
}
