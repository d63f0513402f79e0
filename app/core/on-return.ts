/** Calls the listener when the user comes back to this window. Returns a function to stop it. */
export function onReturn(listener: () => void): () => void {
  const check = () => {
    if (document.visibilityState === 'visible') listener();
  };
  // Two events, because the user may come back from another window or from another tab.
  addEventListener('focus', check);
  document.addEventListener('visibilitychange', check);
  return () => {
    removeEventListener('focus', check);
    document.removeEventListener('visibilitychange', check);
  };
}
