import { useSyncExternalStore } from 'react';

export interface Route {
  path: string;
  query: URLSearchParams;
}

/** Addresses of earlier versions that still stand in shortcuts and messages. */
const routeAliases: Record<string, string> = {
  '/continue': '/learn',
  '/cards': '/practice/cards',
  '/listen': '/practice/listen',
  '/review': '/practice/review',
  '/home': '/learn',
};

export function normalizeRoute(text: string): string {
  const [rawPath = '', query] = (text.startsWith('/') ? text : `/${text}`).split('?');
  const path = Object.hasOwn(routeAliases, rawPath) ? routeAliases[rawPath]! : rawPath;
  return query ? `${path}?${query}` : path;
}

function parseRoute(hash: string): Route {
  const [path, query] = hash.split('?');
  return { path: path || '/', query: new URLSearchParams(query ?? '') };
}

const readHash = () => location.hash.slice(1);

const listeners = new Set<() => void>();
let hash = '';
let route: Route = parseRoute('');

// Every history entry of the app carries its number, so that "back" knows whether the entry before
// is still the app's own, also after the browser's own back and forward buttons.
let entry = 0;
let cameBack = false;

/** The number of the current history entry, and whether it was reached by "back" or "forward". */
export const historyPlace = () => ({ entry, cameBack });

function entryNumber(): number | undefined {
  const state: unknown = history.state;
  return typeof state === 'object' && state !== null && 'entry' in state
    ? Number(state.entry) || 0
    : undefined;
}

/**
 * The screen below the spare entry was replaced, such as a lesson that was opened by a link. "Back"
 * must skip its entry instead of opening it again, also after the page was reloaded.
 */
let skipsFirstEntry = false;

function replaceEntry(target: string) {
  history.replaceState({ entry, skipsFirstEntry }, '', target);
}

interface BackGuard {
  /** Whether a sheet must be closed, or a running lesson must ask, before the screen is left. */
  holds: () => boolean;
  ask: () => void;
}

let backGuard: BackGuard | undefined;
let isReturning = false;
let isLeaving = false;

/** Makes the browser's back button close a sheet or ask first, instead of losing a lesson. */
export function guardBack(guard: BackGuard) {
  backGuard = guard;
}

/** Undoes a step back while something is open: goes forward again, then asks. True if it did. */
function undoBackIfHeld(known: number | undefined): boolean {
  if (isLeaving) {
    isLeaving = false;
    return false;
  }
  if (known !== undefined && known < entry && (isReturning || backGuard?.holds())) {
    isReturning = true;
    history.go(entry - known);
    return true;
  }
  if (!isReturning) return false;
  isReturning = false;
  backGuard?.ask();
  return true;
}

const marks = () => history.state as { spare?: true; skipsFirstEntry?: boolean } | null;

const isSpare = () => marks()?.spare === true;

/**
 * On the app's first history entry, the browser's back button leaves the app without asking. So a
 * lesson, and what opens over a screen, add a spare entry with the same address, for "back" to leave
 * instead.
 */
export function keepBackInside() {
  if (entry > 0) return;
  entry = 1;
  history.pushState({ entry, spare: true }, '');
}

/** Removes the spare entry: otherwise people would have to go back twice from the same screen. */
export function dropSpareEntry() {
  if (!isSpare() || backGuard?.holds()) return;
  entry = 0;
  history.back();
}

function update(): boolean {
  if (isReturning) return false;
  const next = readHash();
  if (next === hash) return false;
  const before = route.path;
  hash = next;
  route = parseRoute(next);
  if (route.path !== before) scrollTo(0, 0);
  return true;
}

function notify() {
  for (const listener of [...listeners]) listener();
}

function arrive() {
  const known = entryNumber();
  if (undoBackIfHeld(known)) return;
  if (skipsFirstEntry && known === 0) {
    skipsFirstEntry = false;
    entry = 0;
    replaceEntry(`#${hash}`);
    history.back();
    return;
  }
  cameBack = known !== undefined;
  if (known === undefined) {
    entry += 1;
    replaceEntry(location.href);
  } else {
    entry = known;
  }
  update();
  notify();
}

if (typeof window !== 'undefined') {
  const first = readHash();
  entry = entryNumber() ?? 0;
  skipsFirstEntry = marks()?.skipsFirstEntry === true;
  // Keeps the mark of a spare entry, which a reload leaves in the history.
  const state = { ...marks(), entry };
  history.replaceState(state, '', first ? `#${normalizeRoute(first)}` : location.href);
  hash = readHash();
  route = parseRoute(hash);
  // Firefox clears the state of the current entry, and with it the entry's number, when somebody
  // presses a link to the screen that is open already.
  addEventListener('click', (event) => {
    const opensWindow = event.ctrlKey || event.metaKey || event.shiftKey;
    const link = (event.target as Element).closest('a');
    if (link?.href === location.href && !opensWindow) event.preventDefault();
  });
  addEventListener('hashchange', arrive);
  // Between entries with the same address, browsers fire no `hashchange`.
  addEventListener('popstate', () => {
    if (readHash() !== hash || entryNumber() === undefined) return;
    const from = entry;
    arrive();
    // Each lesson or duel leaves the screen where it began in the history once more: one press of
    // "back" passes them all.
    if (entry < from && hasScreenBefore()) history.back();
  });
}

/** Calls `listener` also when the address is only replaced, for which browsers fire no event. */
export function onRouteChange(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The same object until the address changes. */
export function currentRoute(): Route {
  update();
  return route;
}

export function useRoute(): Route {
  return useSyncExternalStore(onRouteChange, currentRoute);
}

export function navigate(path: string, { replace = false } = {}) {
  const target = `#${path.startsWith('/') ? path : `/${path}`}`;
  if (target === location.hash) return;
  // If only the query changes, it is the same screen: nobody should have to go back from it twice.
  const staysHere = parseRoute(target.slice(1)).path === currentRoute().path;
  if (!replace && !staysHere && !isSpare()) {
    location.hash = target;
    return;
  }
  if (isSpare() && !staysHere) skipsFirstEntry = replace;
  // Replacing fires no event of its own.
  replaceEntry(target);
  update();
  notify();
}

/** Whether going back stays in the app. */
const hasScreenBefore = () => entry > Number(skipsFirstEntry);

export function goBack(fallback = '/learn') {
  if (hasScreenBefore()) history.back();
  else navigate(fallback, { replace: true });
}

/**
 * Leaves a screen without asking: back to where it was opened from. If that isn't in the history,
 * `path` replaces the screen.
 */
export function returnFrom(path: string) {
  // The browser takes a moment to go back. A second press meanwhile would go back once more.
  if (isLeaving) return;
  if (hasScreenBefore() && !isSpare()) {
    isLeaving = true;
    history.back();
  } else {
    navigate(path, { replace: true });
  }
}

const segments = (path: string) => path.split('/').filter(Boolean);

/**
 * The values of the pattern's `:name` segments, or undefined when the path does not fit. A `*` at
 * the end takes whatever follows, also nothing.
 */
export function matchRoute(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = segments(pattern);
  const given = segments(path);
  if (wanted.at(-1) === '*') {
    wanted.pop();
    given.length = Math.min(given.length, wanted.length);
  }
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [i, segment] of wanted.entries()) {
    const value = given[i]!;
    if (segment.startsWith(':')) {
      try {
        params[segment.slice(1)] = decodeURIComponent(value);
      } catch {
        return undefined; // an invalid percent escape matches nothing
      }
    } else if (segment !== value) {
      return undefined;
    }
  }
  return params;
}
