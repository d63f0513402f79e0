/** A left and a right button, each by its index in the exercise's pairs. */
export interface Match {
  left: number;
  right: number;
}

/**
 * Whether the two buttons make a pair that is still open. Compares texts, not indexes: if two
 * pairs have the same right text, either of its buttons fits.
 */
export function isPair(
  pairs: [string, string][],
  matched: Match[],
  { left, right }: Match,
): boolean {
  const texts = ([a, b]: readonly [string, string]) => JSON.stringify([a, b]);
  const wanted = texts([pairs[left]![0], pairs[right]![1]]);
  const open = pairs.map(texts);
  for (const { left: a, right: b } of matched) {
    open.splice(open.indexOf(texts([pairs[a]![0], pairs[b]![1]])), 1);
  }
  return open.includes(wanted);
}
