/**
 * Fetches the web fonts once the first view stands, so that they don't delay it. Where a service
 * worker has them at hand they come at once.
 */
export function loadFonts() {
  const load = () => {
    import('./fonts.css').catch(() => {}); // the system's fonts stay
  };
  if (document.readyState === 'complete' || navigator.serviceWorker?.controller) load();
  else addEventListener('load', load, { once: true });
}
