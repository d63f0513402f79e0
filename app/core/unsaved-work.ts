const checks = new Set<() => boolean>();

const ask = (event: BeforeUnloadEvent) => {
  if (!hasUnsavedWork()) return;
  event.preventDefault();
  // Older browsers ask only then.
  event.returnValue = true;
};

/**
 * Whoever holds work that would go with the page says here whether there is some: then the browser asks
 * before the page is closed. Returns what ends it.
 */
export function addUnsavedCheck(hasWork: () => boolean): () => void {
  checks.add(hasWork);
  addEventListener('beforeunload', ask);
  return () => {
    checks.delete(hasWork);
    // Some browsers keep no page ready for the back button that listens to it.
    if (checks.size === 0) removeEventListener('beforeunload', ask);
  };
}

/** The page isn't loaded again by itself then. */
export function hasUnsavedWork(): boolean {
  return [...checks].some((hasWork) => hasWork());
}
