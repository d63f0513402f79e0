import { isRecord, listOf } from '../engine/read-data';
import { loadJson, removeKey, saveJson } from './storage';

/** A record that staff opened not long ago. */
export interface RecentItem {
  go: string;
  title: string;
  sub?: string;
  kind?: string;
}

const key = 'ovx.recent';
const limit = 6;

function isRecentItem(value: unknown): value is RecentItem {
  return isRecord(value) && typeof value.go === 'string' && typeof value.title === 'string';
}

export function recentItems(): RecentItem[] {
  return listOf(loadJson<unknown>(key, []), isRecentItem).slice(0, limit);
}

export function pushRecent(item: RecentItem) {
  const others = recentItems().filter(({ go }) => go !== item.go);
  saveJson(key, [item, ...others].slice(0, limit));
}

/** For a person or class that was deleted: their names and numbers mustn't stay on this device. */
export function dropRecent(address: string) {
  saveJson(
    key,
    recentItems().filter(({ go }) => go !== address),
  );
}

/** For the sign-out: the list holds names that the device's next user mustn't see. */
export function clearRecent() {
  removeKey(key);
}
