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

/** The parsed link if another program, such as the browser, may open it; otherwise undefined. */
export function outsideLink(text: unknown): URL | undefined {
  if (typeof text !== 'string' || text.length > 2000) return undefined;
  const url = parse(text);
  return url && SAFE_EXTERNAL.includes(url.protocol) ? url : undefined;
}

/** Finds the `orvix://` link among the command-line arguments that the program was started with. */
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
 * Returns a script that opens the route in the page. While the page is still starting, `ovxOpen`
 * doesn't exist: the script retries until it does, or until a newer route replaces this one.
 */
export function openInPage(route: string): string {
  return `(function open(route) {
    if (ovxWanted !== route) return;
    if (typeof ovxOpen === 'function') ovxOpen(route);
    else setTimeout(open, 50, route);
  })(globalThis.ovxWanted = ${JSON.stringify(route)})`;
}
