const families = ['Onest Variable', 'Unbounded Variable'];

/** Requests the font files at once: by itself the browser would wait until a text needs them. */
async function load() {
  await import('./fonts.css');
  const letters = document.documentElement.lang === 'ru' ? 'Яz' : 'z';
  await Promise.all(families.map((name) => document.fonts.load(`1rem "${name}"`, letters)));
}

/**
 * Loads the web fonts after the page, so that they don't delay the first view. If a service worker
 * runs, they are in its cache and are loaded at once.
 */
export function loadFonts() {
  const start = () => {
    load().catch(() => {}); // the system's fonts stay
  };
  if (document.readyState === 'complete' || navigator.serviceWorker?.controller) start();
  else addEventListener('load', start, { once: true });
}
