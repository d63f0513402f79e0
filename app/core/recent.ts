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
  const item = value as RecentItem | null;
  return typeof item?.go === 'string' && typeof item.title === 'string';
}

export function recentItems(): RecentItem[] {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(key) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isRecentItem).slice(0, limit) : [];
  } catch {
    return [];
  }
}

export function pushRecent(item: RecentItem) {
  const others = recentItems().filter(({ go }) => go !== item.go);
  try {
    localStorage.setItem(key, JSON.stringify([item, ...others].slice(0, limit)));
  } catch {
    // A convenience: without storage there is no list.
  }
}

/** The names on it are nobody else's business once the person has signed out. */
export function clearRecent() {
  try {
    localStorage.removeItem(key);
  } catch {
    // Nothing was stored either.
  }
}
