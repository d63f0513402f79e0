const signal = 'orvix:quickfind';

/** The bar at the top and the dialog don't know each other. */
export function openQuickFind() {
  dispatchEvent(new Event(signal));
}

export function onQuickFind(listener: () => void) {
  addEventListener(signal, listener);
  return () => removeEventListener(signal, listener);
}
