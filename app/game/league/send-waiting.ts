import { useAppStore } from '../../core/store';

let sending: Promise<unknown> | undefined;

/** The server's league knows only what it has heard of, and closes last week's groups when asked. */
export function sendWaiting(): Promise<unknown> | undefined {
  const { pending, sync } = useAppStore.getState();
  if (pending.length > 0) {
    sending ??= sync(true).finally(() => {
      sending = undefined;
    });
  }
  return sending;
}
