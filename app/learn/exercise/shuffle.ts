import { seededShuffle } from '../../core/engine/random';

/**
 * The order in which an exercise shows its entries. Courses nearly always write the right option
 * first, so three or more never stand in their written order.
 */
export function shuffleIndices(count: number): number[] {
  const order = Array.from({ length: count }, (_, i) => i);
  for (let i = count - 1; i > 0; i--) swap(order, i, Math.floor(Math.random() * (i + 1)));
  if (count > 2 && order.every((index, i) => index === i)) swap(order, 0, 1);
  return order;
}

/** A random order for an exercise's options, or the given one if they are `shuffled` already. */
export function optionOrder({ length }: readonly string[], shuffled = false): number[] {
  return shuffled ? Array.from({ length }, (_, i) => i) : shuffleIndices(length);
}

function swap(order: number[], i: number, j: number) {
  [order[i], order[j]] = [order[j]!, order[i]!];
}

/** A copy of the list in random order. By chance, the order may stay the same. */
export function shuffleRandomly<T>(list: readonly T[]): T[] {
  return seededShuffle(list, String(Math.random()));
}
