import { useAppStore } from '../../core/store';

let sending: Promise<unknown> | undefined;

/**
 * Sends waiting events before the league is asked: the server then closes last week's groups, and
 * counts only what it has received.
 */
export function sendWaiting(): Promise<unknown> | undefined {
  const { pending, sync } = useAppStore.getState();
  if (pending.length > 0) {
    sending ??= sync(true).finally(() => {
      sending = undefined;
    });
  }
  return sending;
}
