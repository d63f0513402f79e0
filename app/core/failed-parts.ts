const failures = new WeakSet<object>();
if (typeof window !== 'undefined') {
  addEventListener('vite:preloadError', ({ payload }) => failures.add(payload));
}

/** Whether the error says that a part of the app, such as a screen, couldn't be fetched. */
export const isLostPart = (error: object) => failures.has(error);

/**
 * Whether all parts of the app that the page has asked for can be fetched. Safari never repeats a
 * failed preload, not even after a reload, but uses what these requests have fetched.
 */
export async function areAllPartsThere(signal?: AbortSignal) {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel$="preload"]');
  const answers = await Promise.all([
    // The page itself, uncached: offline, a reload would fail even if all parts are cached.
    fetch(location.pathname, { cache: 'no-store', signal }),
    ...[...links].map(({ href }) => fetch(href, { signal })),
  ]);
  return answers.every(({ ok }) => ok);
}

/**
 * Reloads the page, because most browsers never fetch a part of the app again that has failed once.
 * Rejects while there is no connection.
 */
export async function reloadIfOnline(signal?: AbortSignal) {
  await areAllPartsThere(signal);
  location.reload();
  await new Promise(() => {});
}
