import { ageGroupTitles } from '../core/engine/age';
import type { AgeGroup, UiLocale } from '../core/engine/profile';
import { saveJson } from '../core/storage';
import type { TextKey } from '../i18n/dictionary';

export function ageGroupLabel(group: AgeGroup, locale: UiLocale): string {
  return ageGroupTitles[group][locale];
}

/** The key of the text that tells how deep explanations go for the group. */
export function groupLevelKey(group: AgeGroup | null | undefined) {
  if (group === 'kids') return 'grp.level_easy' satisfies TextKey;
  if (group === 'adults') return 'grp.level_deep' satisfies TextKey;
  return 'grp.level_standard' satisfies TextKey;
}

/** For pages outside the app on this device; the app itself never reads it. */
export function rememberGroup(group: AgeGroup) {
  saveJson('orvix.group', group);
}

/** A link from the public site may carry the group that was chosen there. */
export function rememberGroupFromAddress() {
  const group = /[?&]g=(kids|teens|adults)\b/.exec(location.hash)?.[1];
  if (group) rememberGroup(group as AgeGroup);
}
