/** In whole per cent; of nobody there is no share. */
export function share(n: number, total: number): string {
  return total > 0 ? `${Math.round((n / total) * 100)}%` : '—';
}
