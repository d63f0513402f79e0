const checks = new Set<() => boolean>();

/** Whoever holds work that would go with the page says here whether there is some. Returns what ends it. */
export function addUnsavedCheck(hasWork: () => boolean): () => void {
  checks.add(hasWork);
  return () => checks.delete(hasWork);
}

/** The page isn't loaded again by itself then. */
export function hasUnsavedWork(): boolean {
  return [...checks].some((hasWork) => hasWork());
}
