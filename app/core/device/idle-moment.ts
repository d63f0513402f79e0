/** Resolves when the page has nothing more urgent to do, and after `longest` milliseconds in any case. */
export const idleMoment = (longest = 1000) =>
  new Promise<unknown>((go) => {
    if ('requestIdleCallback' in window) requestIdleCallback(go, { timeout: longest });
    else setTimeout(go, Math.min(longest, 200));
  });
