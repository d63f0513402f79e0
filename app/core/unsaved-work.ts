const checks = new Set<() => boolean>();

const ask = (event: BeforeUnloadEvent) => {
  if (!hasUnsavedWork()) return;
  event.preventDefault();
  // Older browsers ask only if this is set.
  event.returnValue = true;
};

/**
 * Adds a check for unsaved work. If it returns true, the browser asks the user before the page
 * closes. Returns the function that removes the check.
 */
export function addUnsavedCheck(hasWork: () => boolean): () => void {
  checks.add(hasWork);
  addEventListener('beforeunload', ask);
  return () => {
    checks.delete(hasWork);
  };
}

/** If true, the page doesn't reload by itself for a new version. */
export function hasUnsavedWork(): boolean {
  return [...checks].some((hasWork) => hasWork());
}
