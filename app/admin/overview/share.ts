/** In whole per cent; a dash if `total` is 0. */
export function share(n: number, total: number): string {
  return total > 0 ? `${Math.round((n / total) * 100)}%` : '—';
}
