// Reading of stored and received data: each function takes what fits and leaves out the rest.

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function amountOrNone(value: unknown): number | undefined {
  return typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : undefined;
}

export function amount(value: unknown, fallback = 0): number {
  return amountOrNone(value) ?? fallback;
}

export function listOf<T>(value: unknown, isItem: (item: unknown) => item is T): T[] {
  return Array.isArray(value) ? value.filter(isItem) : [];
}

/** Like `listOf`, without duplicates. */
export function setOf<T>(value: unknown, isItem: (item: unknown) => item is T): T[] {
  return [...new Set(listOf(value, isItem))];
}

/** `isKey` must refuse `__proto__`: as a key it would replace the map's prototype. */
export function mapOf<T>(
  value: unknown,
  isKey: (key: unknown) => boolean,
  read: (entry: unknown) => T | undefined,
): Record<string, T> {
  const map: Record<string, T> = {};
  if (!isRecord(value)) return map;
  for (const [key, stored] of Object.entries(value)) {
    const entry = isKey(key) ? read(stored) : undefined;
    if (entry !== undefined) map[key] = entry;
  }
  return map;
}

/** Counters that older data doesn't have yet get their initial value. */
export function counters<T extends Record<keyof T, number>>(initial: T, value: unknown): T {
  if (!isRecord(value)) return initial;
  const read = Object.entries<number>(initial).map(([key, n]) => [key, amount(value[key], n)]);
  return Object.fromEntries(read) as T;
}
