/** A filter's label with its number of records, if there are any. */
export function withCount(label: string, count = 0): string {
  return count > 0 ? `${label} · ${count}` : label;
}
