import { call } from './api/call';
import { isDesktop, isIos, isNativeApp, isStandalone } from './device/bridge';
import type { BrowserSubscription } from './engine/calls';
import { useAppStore } from './store';

const longestWait = 10_000;

/** How the daily reminder can reach this device, or what is missing for it. */
export type PushStatus = 'native' | 'needInstall' | 'unsupported' | 'needAccount' | 'ok';

export function pushStatus(): PushStatus {
  if (isNativeApp() || isDesktop()) return 'native';
  // On iPhones only installed apps may send notifications.
  if (isIos() && !isStandalone()) return 'needInstall';
  const isSupported =
    'serviceWorker' in navigator && 'PushManager' in globalThis && 'Notification' in globalThis;
  if (!isSupported) return 'unsupported';
  const { session, serverConfig } = useAppStore.getState();
  return session?.mode === 'server' && serverConfig?.push?.key ? 'ok' : 'needAccount';
}

function pushTimeZone(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || 'Asia/Tashkent';
  } catch {
    return 'Asia/Tashkent';
  }
}

async function waitForPushWorker(): Promise<ServiceWorkerRegistration> {
  const tooLate = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('no service worker')), longestWait);
  });
  return Promise.race([navigator.serviceWorker.ready, tooLate]);
}

function pushKeyBytes(key: string): Uint8Array<ArrayBuffer> {
  const text = atob(key.replace(/-/g, '+').replace(/_/g, '/'));
  return Uint8Array.from(text, (letter) => letter.charCodeAt(0));
}

function isFor(subscription: PushSubscription, key: Uint8Array): boolean {
  const own = new Uint8Array(subscription.options.applicationServerKey ?? new ArrayBuffer(0));
  return own.length === key.length && own.every((byte, i) => byte === key[i]);
}

async function currentPushSubscription(create: boolean): Promise<PushSubscription | null> {
  const { pushManager } = await waitForPushWorker();
  const existing = await pushManager.getSubscription();
  if (!create) return existing;
  const key = useAppStore.getState().serverConfig?.push?.key;
  if (!key) throw new Error('no push key');
  const applicationServerKey = pushKeyBytes(key);
  if (existing && isFor(existing, applicationServerKey)) return existing;
  // Made for another server key, so no notification would arrive.
  await existing?.unsubscribe();
  return pushManager.subscribe({ userVisibleOnly: true, applicationServerKey });
}

async function send(subscription: PushSubscription, on: boolean, h: number, m: number) {
  await call('POST /api/push/subscribe', {
    body: {
      subscription: subscription.toJSON() as BrowserSubscription,
      on,
      h,
      m,
      tz: pushTimeZone(),
    },
  });
}

/** Call this right in the tap's handler: after an `await` some browsers refuse to ask the user. */
export async function enableWebPush(h: number, m: number): Promise<'ok' | 'denied' | 'error'> {
  try {
    const permission =
      Notification.permission === 'granted' ? 'granted' : await Notification.requestPermission();
    if (permission !== 'granted') return 'denied';
    const subscription = await currentPushSubscription(true);
    if (!subscription) return 'error';
    await send(subscription, true, h, m);
    return 'ok';
  } catch {
    return 'error';
  }
}

/** Tells only the server: the browser keeps its subscription for the next time. */
export async function disableWebPush(h: number, m: number) {
  try {
    const subscription = await currentPushSubscription(false);
    if (subscription) await send(subscription, false, h, m);
  } catch {
    // The page tells the server at its next start; see `resyncWebPush`.
  }
}

export async function testWebPush(): Promise<boolean> {
  try {
    const subscription = await currentPushSubscription(false);
    if (!subscription) return false;
    const { endpoint } = subscription;
    return (await call('POST /api/push/test', { body: { endpoint } })).sent > 0;
  } catch {
    return false;
  }
}

/**
 * Tells the server at each start how to reach this device: a subscription may have ended, and the
 * time zone may have changed.
 */
export async function resyncWebPush() {
  const { on, h, m } = useAppStore.getState().settings.reminder;
  if (pushStatus() !== 'ok' || Notification.permission !== 'granted') return;
  if (on) await enableWebPush(h, m);
  else await disableWebPush(h, m);
}
