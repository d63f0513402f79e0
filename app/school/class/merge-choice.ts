/** What was chosen from the list `before`, with the changes that somebody else has made since. */
export function mergeChoice(
  chosen: readonly string[],
  before: readonly string[],
  now: readonly string[],
): string[] {
  const isNew = (id: string) => !before.includes(id);
  return [
    ...chosen.filter((id) => isNew(id) || now.includes(id)),
    ...now.filter((id) => isNew(id) && !chosen.includes(id)),
  ];
}
