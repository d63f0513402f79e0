/** The label of a filter with how many wait behind it. */
export function withCount(label: string, count = 0): string {
  return count > 0 ? `${label} · ${count}` : label;
}
