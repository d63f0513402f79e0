const failures = new WeakSet<object>();
if (typeof window !== 'undefined') {
  addEventListener('vite:preloadError', ({ payload }) => failures.add(payload));
}

/** Whether it is a part of the app that didn't come. */
export const isLostPart = (error: object) => failures.has(error);

/**
 * Whether all parts are to be had that the page has asked for so far. Safari doesn't ask again for one that
 * it was told to preload, not even after a reload: only what has come by another way helps.
 */
export async function areAllPartsThere(signal?: AbortSignal) {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel$="preload"]');
  const answers = await Promise.all([
    // Parts may still lie in the browser's cache, but without a network there would be no new page.
    fetch(location.pathname, { cache: 'no-store', signal }),
    ...[...links].map(({ href }) => fetch(href, { signal })),
  ]);
  return answers.every(({ ok }) => ok);
}

/**
 * Most browsers never ask again for a part of the app that failed once: only a new page does. Fails while
 * nothing comes.
 */
export async function openAnew(signal?: AbortSignal) {
  await areAllPartsThere(signal);
  location.reload();
  await new Promise(() => {});
}
