/** Numbers in events are read leniently: what is no finite number counts as 0. */
export function toNumber(value: unknown): number {
  // An object from outside can make the conversion throw.
  const number = typeof value === 'object' ? 0 : Number(value);
  return Number.isFinite(number) ? number : 0;
}

/** Progress is counted in whole numbers, whatever an event says. */
export function toWhole(value: unknown): number {
  return Math.floor(toNumber(value));
}

export function clamp(value: number, low: number, high: number): number {
  return Math.max(low, Math.min(high, value));
}

export function round2(x: number): number {
  return Math.round(x * 100) / 100;
}

/** The digits of a whole number in threes, as people read them. */
export function groupDigits(n: number | string, separator = '\u00a0'): string {
  return String(n).replace(/\B(?=(\d{3})+$)/g, separator);
}
