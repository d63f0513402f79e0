/** Buttons that have found each other, by their places in the exercise's pairs. */
export interface Match {
  left: number;
  right: number;
}

/**
 * Whether the two buttons make a pair that is still open. What counts is what they say: a right
 * text that two pairs share may be tapped at either place.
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
