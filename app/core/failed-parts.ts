const failures = new WeakSet<object>();
if (typeof window !== 'undefined') {
  addEventListener('vite:preloadError', ({ payload }) => failures.add(payload));
}

/** Whether it is a part of the app that didn't come. */
export const isLostPart = (error: object) => failures.has(error);

/**
 * Firefox and older Chromes never ask again for a part of the app that failed once, and Safari not for one
 * that it was told to preload, not even after a reload: only what has come by another way helps, and then a
 * new page. Fails while nothing comes.
 */
export async function openAnew(signal?: AbortSignal) {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel$="preload"]');
  await Promise.all([...links].map(({ href }) => fetch(href, { signal })));
  location.reload();
  await new Promise(() => {});
}
