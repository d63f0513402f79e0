const signal = 'orvix:quickfind';

/** The dialog was asked for while its code was still loading. */
let isWaitedFor = false;

/** Sends an event, because the top bar and the dialog are loaded separately. */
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
