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

/** The number of the current entry and, if it is a spare one, when it was added. */
const mark = () => history.state as { entry?: number; spare?: number } | null;

function replaceEntry(address: string, spare?: number) {
  history.replaceState({ entry, spare }, '', address);
}

/** Shows the screen of the address. Returns false if it is shown already. */
function show(): boolean {
  const next = readHash();
  if (next === hash) return false;
  const before = route.path;
  hash = next;
  route = parseRoute(next);
  if (route.path !== before) scrollTo(0, 0);
  for (const listener of [...listeners]) listener();
  return true;
}

/** Set while the browser is on its way to another entry, which takes it a moment. */
let way: { to: number; then: () => void; since: number } | undefined;

function goTo(to: number, then: () => void) {
  way = { to, then, since: performance.now() };
  history.go(to - (mark()?.entry ?? entry));
}

/** Set while the page may be on its way out. In Chromium, a step through the history would stop a reload. */
let isLeaving = false;

interface BackGuard {
  /** Whether a sheet must be closed, or a running lesson must ask, before the screen is left. */
  holds: () => boolean;
  ask: () => void;
}

let backGuard: BackGuard | undefined;

/** Makes the browser's back button close a sheet or ask first, instead of losing a lesson. */
export function guardBack(guard: BackGuard) {
  backGuard = guard;
}

/**
 * From the app's first history entry, the browser's back button leaves the app without asking. So
 * while a sheet is open or a lesson runs, there is a spare entry above it, for "back" to leave
 * instead. To be called when one of them begins, and when it has ended.
 */
export function fitSpareEntry() {
  // In a page that Chromium prepares before it is shown, a new entry would replace the first one.
  if (way || (document as Document & { prerendering?: boolean }).prerendering) return;
  const isHeld = backGuard?.holds();
  if (isHeld && entry === 0) {
    entry = 1;
    history.pushState({ entry, spare: Date.now() }, '');
  } else if (!isHeld && mark()?.spare && !isLeaving) {
    goTo(0, () => {
      // Another screen may have replaced the first one meanwhile, such as a lesson that was left.
      replaceEntry(`#${hash}`);
      fitSpareEntry();
    });
  }
}

function arrive() {
  const known = mark()?.entry;
  if (known === undefined) {
    // A new entry, as after a press on a link.
    way = undefined;
    cameBack = false;
    entry += 1;
    replaceEntry(location.href);
    show();
  } else if (way) {
    const { to, then } = way;
    // Somebody has pressed "back" once more meanwhile.
    if (known < to) return history.go(to - known);
    way = undefined;
    entry = to;
    then();
  } else if (known < entry && backGuard?.holds()) {
    goTo(entry, backGuard.ask);
  } else {
    // Where a spare entry has taken the first one's place, that one may still lie below: it is passed.
    if (known === entry) replaceEntry(`#${hash}`);
    const isBack = known <= entry;
    cameBack = true;
    entry = known;
    // Each lesson or duel leaves the screen where it began in the history once more: one press of
    // "back" passes them all.
    if (!show() && isBack) history.back();
  }
}

if (typeof window !== 'undefined') {
  const first = readHash();
  const { entry: known = 0, spare = 0 } = mark() ?? {};
  // If a spare entry was added after the browser had begun to load this page, Chromium has lost count,
  // and a step to the first one would lead out of the app. So the spare one takes its place. Before the
  // page's clock starts, Chromium waits up to half a second for a busy page to be left. `timeOrigin`
  // won't do to compare them: it is wrong once the device has slept.
  const isLate = spare > Date.now() - performance.now() - 1000;
  entry = isLate ? 0 : known;
  replaceEntry(first ? `#${normalizeRoute(first)}` : location.href, isLate ? 0 : spare);
  hash = readHash();
  route = parseRoute(hash);
  // Firefox clears the state of the current entry, and with it the entry's number, when somebody
  // presses a link to the screen that is open already.
  addEventListener('click', (event) => {
    const opensWindow = event.ctrlKey || event.metaKey || event.shiftKey;
    const link = (event.target as Element).closest('a');
    if (link?.href === location.href && !opensWindow) event.preventDefault();
  });
  addEventListener('beforeunload', () => {
    isLeaving = true;
    // The page stays if somebody stops the reload.
    setTimeout(() => {
      isLeaving = false;
      fitSpareEntry();
    }, 30_000);
  });
  document.addEventListener('prerenderingchange', fitSpareEntry);
  // After a step through the history, the browser scrolls to where the page was, so the screen has to
  // wait. A link can't: a redirect of the screen before it would take its place.
  addEventListener('popstate', () => (mark() ? setTimeout(arrive) : arrive()));
  // The page may have been loaded anew before its spare entry was gone.
  setTimeout(fitSpareEntry);
}

/** Calls `listener` after each change of the address. */
export function onRouteChange(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The same object until the address changes. */
export const currentRoute = () => route;

export function useRoute(): Route {
  return useSyncExternalStore(onRouteChange, currentRoute);
}

export function navigate(path: string, { replace = false } = {}) {
  const target = `#${path.startsWith('/') ? path : `/${path}`}`;
  if (target === location.hash) return;
  // If only the query changes, it is the same screen: nobody should have to go back from it twice.
  const takesPlace = replace || parseRoute(target.slice(1)).path === route.path;
  const spare = mark()?.spare;
  if (takesPlace || spare) {
    replaceEntry(target, takesPlace ? spare : 0);
    show();
  } else {
    history.pushState(null, '', target);
    arrive();
  }
}

/**
 * Leaves a screen without asking: back to where it was opened from. If that isn't in the history,
 * `path` replaces the screen.
 */
export function goBack(path = '/learn') {
  // A second press, while the browser is on its way, would go back once more. But an embedded page,
  // such as one in the sandbox, may have gone back instead: then the browser never arrives here.
  if (way && performance.now() - way.since < 1000) return;
  if (entry === 0) {
    navigate(path, { replace: true });
    return;
  }
  goTo(entry - 1, () => {
    cameBack = true;
    if (!show()) goBack(path);
  });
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
