const families = ['Onest Variable', 'Unbounded Variable'];

/** Asks for the letters at once: the browser would only do so when it sets the first text. */
async function load() {
  await import('./fonts.css');
  const letters = document.documentElement.lang === 'ru' ? 'Яz' : 'z';
  await Promise.all(families.map((name) => document.fonts.load(`1rem "${name}"`, letters)));
}

/**
 * Fetches the web fonts once the first view stands, so that they don't delay it. Where a service
 * worker has them at hand they come at once.
 */
export function loadFonts() {
  const start = () => {
    load().catch(() => {}); // the system's fonts stay
  };
  if (document.readyState === 'complete' || navigator.serviceWorker?.controller) start();
  else addEventListener('load', start, { once: true });
}
