// Replaces the `electron` module with Chromium, as far as the program uses it. Electron's own types
// check this code, so that differences don't compile.
import { spawn, spawnSync } from 'node:child_process';
import { EventEmitter } from 'node:events';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:net';
import { homedir } from 'node:os';
import { extname, join, resolve } from 'node:path';
import { text } from 'node:stream/consumers';
import { fileURLToPath } from 'node:url';
import type {
  App,
  BrowserWindowConstructorOptions,
  Menu as ElectronMenu,
  HandlerDetails,
  MessageBoxSyncOptions,
  Net,
  NotificationConstructorOptions,
  OnBeforeRequestListenerDetails,
  OnBeforeSendHeadersListenerDetails,
  Protocol,
  Session,
  Shell,
  WebContents,
  WebFrameMain,
  WebRequest,
  WebRequestFilter,
} from 'electron';
import { type Host, openChromium } from './chromium';

const profileSwitch = '--user-data-dir=';
const switches = process.argv.filter((arg) => arg.startsWith('--'));
const userData =
  switches.find((arg) => arg.startsWith(profileSwitch))?.slice(profileSwitch.length) ??
  join(homedir(), '.config', 'Orvix Learning on Chromium');
mkdirSync(userData, { recursive: true });

let ready = false;
let handleRequest: Parameters<Protocol['handle']>[1];
let checkPermission: Parameters<Session['setPermissionCheckHandler']>[0];
let current: BrowserWindow | undefined;

const call = join(userData, 'start');
/** Sends this start's command line to the program that already runs. Fails if there is none. */
const callFirst = `
  const { connect } = require('node:net');
  const [socket, args] = process.argv.slice(1);
  connect(socket).on('error', () => process.exit(1)).end(args);`;

export const app = Object.assign(new EventEmitter(), {
  isPackaged: false,
  getAppPath: () => resolve(process.argv[2]!),
  getPath: () => userData,
  getLocale: () => Intl.DateTimeFormat().resolvedOptions().locale,
  isReady: () => ready,
  async whenReady() {
    await new Promise(setImmediate);
    ready = true;
  },
  enableSandbox() {},
  setAppUserModelId() {},
  setAsDefaultProtocolClient: () => false,
  requestSingleInstanceLock() {
    const args = JSON.stringify(process.argv);
    if (spawnSync(process.execPath, ['-e', callFirst, call, args]).status === 0) return false;
    rmSync(call, { force: true });
    createServer(async (socket) => {
      app.emit('second-instance', {}, JSON.parse(await text(socket)));
    }).listen(call);
    return true;
  },
  async quit() {
    await current?.end();
    process.exit(0);
  },
} satisfies Partial<App>);

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => app.quit());

export const nativeTheme: { themeSource: 'dark' | 'light' | 'system' } = { themeSource: 'system' };

export const powerMonitor = new EventEmitter();

export const ipcMain = new EventEmitter();

export const Menu = {
  buildFromTemplate: () => ({}) as ElectronMenu,
  setApplicationMenu() {},
} satisfies Partial<typeof ElectronMenu>;

export const protocol = {
  registerSchemesAsPrivileged() {},
  handle(_, handler) {
    handleRequest = handler;
  },
} satisfies Partial<Protocol>;

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};

export const net = {
  async fetch(address) {
    const file = fileURLToPath(String(address));
    const type = types[extname(file).toLowerCase()] ?? 'application/octet-stream';
    return new Response(await readFile(file), { headers: { 'Content-Type': type } });
  },
} satisfies Partial<Net>;

type BeforeRequest = NonNullable<Parameters<WebRequest['onBeforeRequest']>[0]>;
type BeforeSendHeaders = NonNullable<Parameters<WebRequest['onBeforeSendHeaders']>[0]>;

let requestRule: { matches: RegExp; listener: BeforeRequest } | undefined;
let headersRule: { matches: RegExp; listener: BeforeSendHeaders } | undefined;

const matching = ({ urls }: WebRequestFilter) =>
  new RegExp(`^(${urls.join('|').replace(/[.?]/g, '\\$&').replaceAll('*', '.*')})$`);

export const session = {
  defaultSession: {
    setPermissionRequestHandler() {},
    setPermissionCheckHandler(handler) {
      checkPermission = handler;
    },
    webRequest: {
      onBeforeRequest(filter: WebRequestFilter, listener: BeforeRequest) {
        requestRule = { matches: matching(filter), listener };
      },
      onBeforeSendHeaders(filter: WebRequestFilter, listener: BeforeSendHeaders) {
        headersRule = { matches: matching(filter), listener };
      },
    } as WebRequest,
  } satisfies Partial<Session>,
};

/** The headers that the program wants to send, or undefined if it refuses the request. */
function requestHeaders(url: string, headers: Record<string, string>) {
  let sent: Record<string, string | string[]> | undefined = headers;
  const details = { url, requestHeaders: headers } as OnBeforeSendHeadersListenerDetails;
  if (headersRule?.matches.test(url)) {
    headersRule.listener(details, (answer) => {
      sent = answer.cancel ? undefined : (answer.requestHeaders ?? headers);
    });
  }
  if (requestRule?.matches.test(url)) {
    requestRule.listener(details as unknown as OnBeforeRequestListenerDetails, ({ cancel }) => {
      if (cancel) sent = undefined;
    });
  }
  return sent;
}

/** Runs a Linux desktop command, as Electron does. Other systems only get a line in the console. */
function runForPerson(command: string, args: string[]) {
  const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'ignore'] });
  child.on('error', () => {}); // not installed
  return text(child.stdout);
}

export const shell = {
  async openExternal(url) {
    console.log(`Opens outside: ${url}`);
    runForPerson('xdg-open', [url]);
  },
} satisfies Partial<Shell>;

export const dialog = {
  /** Works only on Linux, with two buttons. Elsewhere nobody is asked, and the first one counts. */
  showMessageBoxSync(_: unknown, { message, detail = '', buttons = [] }: MessageBoxSyncOptions) {
    const [first = '', second = ''] = buttons;
    const labels = [`--cancel-label=${first}`, `--ok-label=${second}`];
    const text = `--text=${message} ${detail}`;
    return spawnSync('zenity', ['--question', text, ...labels]).status === 0 ? 1 : 0;
  },
};

export class Notification extends EventEmitter {
  static isSupported = () => true;
  readonly #options: NotificationConstructorOptions;

  constructor(options: NotificationConstructorOptions) {
    super();
    this.#options = options;
  }

  async show() {
    const { title = '', body = '' } = this.#options;
    console.log(`Notification: ${title}. ${body}`);
    const action = await runForPerson('notify-send', ['--action=open=Open', title, body]);
    if (action.trim() === 'open') this.emit('click');
  }
}

export class BrowserWindow extends EventEmitter {
  readonly #options: BrowserWindowConstructorOptions;
  #chromium: ReturnType<typeof openChromium> | undefined;
  #openWindow: Parameters<WebContents['setWindowOpenHandler']>[0] | undefined;

  readonly webContents = Object.assign(new EventEmitter(), {
    mainFrame: {} as WebFrameMain,
    setWindowOpenHandler: (handler) => {
      this.#openWindow = handler;
    },
    executeJavaScript: async (code) => {
      const { page } = await this.#chromium!;
      await page.waitForLoadState();
      return page.evaluate(code);
    },
  } satisfies Partial<WebContents>);

  constructor(options: BrowserWindowConstructorOptions) {
    super();
    this.#options = options;
    current = this;
  }

  async loadURL(url: string) {
    const { width = 800, height = 600, backgroundColor = '#fff', webPreferences } = this.#options;
    this.#chromium = openChromium(
      {
        profile: userData,
        bridge: readFileSync(webPreferences!.preload!, 'utf8'),
        width,
        height,
        background: backgroundColor,
        colorScheme: nativeTheme.themeSource === 'system' ? null : nativeTheme.themeSource,
        switches: switches.filter((arg) => !arg.startsWith(profileSwitch)),
      },
      this.#host,
    );
    const { page, load, close } = await this.#chromium;
    page.once('close', async () => {
      // Closing the browser makes Chromium write the page's storage to the disk.
      await close();
      current = undefined;
      this.emit('closed');
      app.emit('window-all-closed');
    });
    page.on('dialog', (question) => {
      let leaves = false;
      const preventDefault = () => {
        leaves = true;
      };
      if (question.type() === 'beforeunload') {
        this.webContents.emit('will-prevent-unload', { preventDefault });
      }
      // Fails if the window was closed meanwhile.
      (leaves ? question.accept() : question.dismiss()).catch(() => {});
    });
    await load(url);
    this.emit('ready-to-show');
  }

  readonly #host: Host = {
    answer: async (request) => handleRequest(request),
    send: requestHeaders,
    mayNavigate: (url) => {
      let stays = false;
      const preventDefault = () => {
        stays = true;
      };
      this.webContents.emit('will-navigate', { url, preventDefault });
      return !stays;
    },
    openWindow: (url) => {
      this.#openWindow?.({ url } as HandlerDetails);
    },
    message: (channel, value, fromMainFrame) => {
      const { mainFrame } = this.webContents;
      const senderFrame = fromMainFrame ? mainFrame : {};
      ipcMain.emit(channel, { sender: this.webContents, senderFrame }, value);
    },
    isGranted: (permission) =>
      checkPermission?.(null, permission as 'unknown', '', {} as never) ?? true,
  };

  async focus() {
    const chromium = await this.#chromium;
    await chromium?.page.bringToFront();
  }

  show() {}

  isMinimized = () => false;

  restore() {}

  async end() {
    const chromium = await this.#chromium;
    await chromium?.close();
  }
}
