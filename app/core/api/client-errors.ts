import { apiBase, appVersion, platformName } from '../device/page-config';
import type { ClientError } from '../engine/calls';

// Not reported: errors of browser extensions, and lost connections in each browser's words.
const noise =
  /ResizeObserver loop|chrome-extension:|moz-extension:|safari-extension:|Script error\.?$|Load failed|NetworkError|Failed to fetch|imported module|module script failed|preload CSS|AbortError/i;

let budget = 10;
const seen = new Set<string>();

/** Reports an error on this page to the platform's staff, each one only once. */
export function reportClientError(message: unknown, stack = '') {
  const base = apiBase();
  const msg = String(message ?? '').slice(0, 500);
  if (base === null || budget === 0 || !msg || noise.test(msg) || noise.test(stack)) return;
  const key = `${msg}|${stack.split('\n')[1] ?? 'no stack'}`;
  if (seen.has(key)) return;
  seen.add(key);
  budget -= 1;
  const report: ClientError = {
    msg,
    stack: stack.slice(0, 4000),
    url: location.hash.split('?')[0]!.slice(0, 200),
    ver: appVersion,
    platform: platformName(),
  };
  // `keepalive` sends the report even if the page closes. A failed report isn't reported itself.
  fetch(`${base}/api/client-error`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(report),
    keepalive: true,
    credentials: 'omit',
  }).catch(() => {});
}

export function reportThrown(reason: unknown) {
  if (reason instanceof Error) reportClientError(reason.message, reason.stack);
  else reportClientError(reason);
}

export function installErrorHandlers() {
  addEventListener('error', (event) => {
    reportClientError(event.message, event.error instanceof Error ? event.error.stack : '');
  });
  addEventListener('unhandledrejection', (event) => reportThrown(event.reason));
}
