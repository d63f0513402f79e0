import { existsSync } from 'node:fs';
import { mkdir, writeFile } from 'node:fs/promises';
import { homedir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContext, CDPSession, Page } from '@playwright/test';
import { chromium } from '@playwright/test';
import { findChromium } from '../setup.mjs';

// Chromium can't open `app://` pages, so here the page is on https://orvix. The program and the
// servers that it calls still see the address that the page has in Electron, app://orvix.
const chromiumOrigin = 'https://orvix';
const electronOrigin = 'app://orvix';

const toElectron = (text: string) => text.replace(/^https:\/\/orvix(?![^/])/, electronOrigin);
const toChromium = (text: string) => text.replace(/^app:\/\/orvix(?![^/])/, chromiumOrigin);

type Headers = Record<string, string>;

/** What the program decides about its page. */
export interface Host {
  answer: (request: Request) => Promise<Response>;
  /** Returns the headers to send, or undefined to refuse the request. */
  send: (url: string, headers: Headers) => Record<string, string | string[]> | undefined;
  /** Whether the page may navigate to this address. */
  mayNavigate: (url: string) => boolean;
  openWindow: (url: string) => void;
  message: (channel: string, value: unknown, fromMainFrame: boolean) => void;
  isGranted: (permission: string) => boolean;
}

export interface WindowOptions {
  profile: string;
  bridge: string;
  width: number;
  height: number;
  background: string;
  colorScheme: 'dark' | 'light' | null;
  /** Chromium's own options, from the program's command line. */
  switches: string[];
}

export async function openChromium(options: WindowOptions, host: Host) {
  const { width, height, background } = options;
  const blank = `data:text/html,<body style="background:${encodeURIComponent(background)}">`;
  await forgetPasswords(options.profile);
  const context = await chromium.launchPersistentContext(options.profile, {
    executablePath: findChromium(),
    headless: false,
    viewport: null,
    colorScheme: options.colorScheme,
    chromiumSandbox: process.getuid?.() !== 0,
    handleSIGINT: false,
    handleSIGTERM: false,
    handleSIGHUP: false,
    args: [
      `--app=${blank}`,
      `--window-size=${width},${height}`,
      // Hides the bar in which Chromium warns about these options.
      '--test-type',
      // With this check on, intercepted calls to a server on the same machine crash Chromium.
      '--disable-features=LocalNetworkAccessChecks',
      ...options.switches,
    ],
  });
  const page = context.pages()[0]!;
  // Otherwise downloads would be deleted when the window closes.
  page.on('download', (file) => {
    file.saveAs(join(homedir(), 'Downloads', file.suggestedFilename())).catch(console.error);
  });
  await context.exposeBinding('standInSend', ({ frame }, channel: string, value: unknown) => {
    const told = typeof value === 'string' ? toElectron(value) : value;
    host.message(channel, told, frame === page.mainFrame());
  });
  await context.addInitScript(bridgeScript(options.bridge));
  await grantPermissions(context, host);
  await interceptRequests(context, page, host);
  let closed: Promise<void> | undefined;
  return {
    page,
    load: (url: string) => page.goto(toChromium(url)),
    close() {
      // Shares one promise: a second `context.close()` would return before the first has finished.
      closed ??= context.close();
      return closed;
    },
  };
}

/**
 * Keeps Chromium from offering to save passwords, which would cover the page. Chromium only reads
 * this file for a new profile.
 */
async function forgetPasswords(profile: string) {
  const folder = join(profile, 'Default');
  if (existsSync(folder)) return;
  await mkdir(folder, { recursive: true });
  await writeFile(join(folder, 'Preferences'), '{"credentials_enable_service":false}');
}

/** Runs the program's bridge as Electron does: before the page's scripts, in the main frame only. */
function bridgeScript(bridge: string): string {
  return `
    delete Navigator.prototype.serviceWorker; // there is none on app://
    if (window === top) {
      const electron = {
        contextBridge: { exposeInMainWorld: (name, api) => { window[name] = api; } },
        ipcRenderer: { send: (channel, value) => { standInSend(channel, value); } },
      };
      ((require, process) => { ${bridge} })(() => electron, { platform: '${process.platform}' });
    }`;
}

const permissions = {
  notifications: 'notifications',
  media: 'camera',
  geolocation: 'geolocation',
  midi: 'midi',
  'clipboard-read': 'clipboard-read',
  'clipboard-sanitized-write': 'clipboard-write',
};

async function grantPermissions(context: BrowserContext, { isGranted }: Host) {
  const browser = await browserSession(context);
  for (const [permission, name] of Object.entries(permissions)) {
    const setting = isGranted(permission) ? 'granted' : 'denied';
    await browser.send('Browser.setPermission', {
      permission: { name },
      setting,
      origin: chromiumOrigin,
    });
  }
}

function browserSession(context: BrowserContext): Promise<CDPSession> {
  return context.browser()!.newBrowserCDPSession();
}

/** Lets the program answer, change or refuse every request of its page, as in Electron. */
async function interceptRequests(context: BrowserContext, page: Page, host: Host) {
  const pageSession = await context.newCDPSession(page);
  const { frameTree } = await pageSession.send('Page.getFrameTree');
  const mainFrame = frameTree.frame.id;
  await pageSession.send('Page.enable');
  pageSession.on('Page.windowOpen', ({ url }) => host.openWindow(toElectron(url)));
  context.on('page', (opened) => opened.close());
  pageSession.on('Page.frameRequestedNavigation', ({ frameId, url }) => {
    // Navigations to http(s) addresses are decided below, when their request comes.
    if (frameId === mainFrame && !/^https?:/.test(url)) host.mayNavigate(url);
  });

  // Not Playwright's own interception: it answers CORS preflight requests itself, so nobody would
  // notice that a server refuses this page.
  const browser = await browserSession(context);
  browser.on('Fetch.requestPaused', async (event) => {
    const { requestId, request, frameId, resourceType } = event;
    const url = toElectron(request.url);
    const refuse = () => browser.send('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
    try {
      if (event.responseStatusCode !== undefined) {
        await browser.send('Fetch.continueResponse', {
          requestId,
          responseCode: event.responseStatusCode,
          responseHeaders: event.responseHeaders?.map(({ name, value }) => ({
            name,
            value: toChromium(value),
          })),
        });
      } else if (url.startsWith(`${electronOrigin}/`)) {
        const answer = await host.answer(new Request(url));
        await browser.send('Fetch.fulfillRequest', {
          requestId,
          responseCode: answer.status,
          responseHeaders: [...answer.headers].map(([name, value]) => ({ name, value })),
          body: Buffer.from(await answer.arrayBuffer()).toString('base64'),
        });
      } else if (resourceType === 'Document' && frameId === mainFrame && !host.mayNavigate(url)) {
        await refuse();
      } else {
        const headers = host.send(url, request.headers);
        if (!headers) return void (await refuse());
        await browser.send('Fetch.continueRequest', {
          requestId,
          headers: Object.entries(headers).map(([name, value]) => ({
            name,
            value: toElectron(String(value)),
          })),
          interceptResponse: true,
        });
      }
    } catch {
      // The page has cancelled the request meanwhile, or its window was closed.
    }
  });
  await browser.send('Fetch.enable', { patterns: [{ urlPattern: 'http*' }] });
}
