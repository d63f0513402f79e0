const signal = 'orvix:quickfind';

/** Asked for while the dialog was still being fetched. */
let isWaitedFor = false;

/** The bar at the top and the dialog don't know each other. */
export function openQuickFind() {
  isWaitedFor = true;
  dispatchEvent(new Event(signal));
}

export function onQuickFind(open: () => void) {
  const listener = () => {
    isWaitedFor = false;
    open();
  };
  addEventListener(signal, listener);
  if (isWaitedFor) listener();
  return () => removeEventListener(signal, listener);
}
