/** Listens for the person coming back to this window; returns what ends it. */
export function onReturn(listener: () => void): () => void {
  const check = () => {
    if (document.visibilityState === 'visible') listener();
  };
  // Another window may lie above this one, or it may be another tab that is shown.
  addEventListener('focus', check);
  document.addEventListener('visibilitychange', check);
  return () => {
    removeEventListener('focus', check);
    document.removeEventListener('visibilitychange', check);
  };
}
