/** The page's own address: everything under it comes from the program's folder. */
export const ORIGIN = 'app://orvix';
/** Links of this scheme, on sites and in messages, open a screen of the program. */
export const SCHEME = 'orvix';

const SAFE_EXTERNAL = ['https:', 'http:', 'mailto:', 'tel:', 'tg:'];

const parse = (text: string) => (URL.canParse(text) ? new URL(text) : undefined);

export function isPageAddress(text: string): boolean {
  const url = parse(text);
  return url?.protocol === 'app:' && url.host === 'orvix';
}

/** What may be handed to the system to open in another program. */
export function outsideLink(text: unknown): URL | undefined {
  if (typeof text !== 'string' || text.length > 2000) return undefined;
  const url = parse(text);
  return url && SAFE_EXTERNAL.includes(url.protocol) ? url : undefined;
}

/** The link that the program was started with. */
export function linkAmong(args: string[]): string | undefined {
  return args.find((arg) => arg.startsWith(`${SCHEME}://`));
}

/** `orvix://go/learn` and `orvix://learn` both lead to the page's route `learn`. */
export function routeFromUrl(text: string): string | undefined {
  const url = parse(text);
  if (url?.protocol !== `${SCHEME}:`) return undefined;
  const path = url.host === 'go' ? url.pathname : url.host + url.pathname;
  const route = path.replace(/^\/+/, '');
  return /^[a-z0-9/-]{1,40}$/.test(route) ? route : undefined;
}

/**
 * Runs in the page. While it still starts, it has no `ovxOpen`, and the route waits for that, or until
 * another one is asked for.
 */
export function openInPage(route: string): string {
  return `(function open(route) {
    if (ovxWanted !== route) return;
    if (typeof ovxOpen === 'function') ovxOpen(route);
    else setTimeout(open, 50, route);
  })(globalThis.ovxWanted = ${JSON.stringify(route)})`;
}
