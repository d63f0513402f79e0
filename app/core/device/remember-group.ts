import type { AgeGroup } from '../../content/dsl';
import { saveJson } from './storage';

/** For the site's pages outside the app. The app itself never reads this key. */
export function rememberGroup(group: AgeGroup) {
  saveJson('orvix.group', group);
}

/** A link from the public site may carry the group that was chosen there. */
export function rememberGroupFromAddress() {
  const group = /[?&]g=(kids|teens|adults)\b/.exec(location.hash)?.[1];
  if (group) rememberGroup(group as AgeGroup);
}
