import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import {
  app,
  BrowserWindow,
  dialog,
  type IpcMainEvent,
  ipcMain,
  Menu,
  Notification,
  nativeTheme,
  net,
  powerMonitor,
  protocol,
  session,
  shell,
} from 'electron';
import { appId } from './electron-builder.json';
import { leaveQuestion } from './leave-question';
import {
  isPageAddress,
  linkAmong,
  ORIGIN,
  openInPage,
  outsideLink,
  routeFromUrl,
  SCHEME,
} from './links';
import { desktopNotice, messages } from './messages';
import { pageFile, withPolicy } from './page-files';
import { isAllowedRequest, isGranted } from './page-rights';
import { Reminder } from './reminder';

// Replaced by the build: the server's address, and the page's Content-Security-Policy.
declare const __SITE__: string;
declare const __POLICY__: string;

const title = 'Orvix Learning';
const HOME = app.getAppPath();
const APP_DIR = join(HOME, 'app');
const isMac = process.platform === 'darwin';

let win: BrowserWindow | undefined;
/** The route that the next window opens. */
let pendingRoute: string | undefined;
/** Kept in a variable: a garbage-collected notification would no longer react to a click. */
let reminderNotice: Notification | undefined;

function openExternal(text: unknown) {
  const link = outsideLink(text);
  // Fails if no program can open such a link. Nothing more can be done then.
  if (link) shell.openExternal(link.href).catch(() => {});
}

function createWindow() {
  win = new BrowserWindow({
    show: false,
    width: 1280,
    height: 840,
    minWidth: 380,
    minHeight: 600,
    backgroundColor: '#0D1330',
    title,
    autoHideMenuBar: true,
    icon: join(HOME, 'build', process.platform === 'win32' ? 'icon.ico' : 'icon.png'),
    webPreferences: {
      preload: join(HOME, 'bridge.cjs'),
      sandbox: true,
      contextIsolation: true,
      nodeIntegration: false,
      nodeIntegrationInSubFrames: false,
      nodeIntegrationInWorker: false,
      webviewTag: false,
      webSecurity: true,
      allowRunningInsecureContent: false,
      experimentalFeatures: false,
      spellcheck: false,
      devTools: !app.isPackaged,
    },
  });
  win.once('ready-to-show', () => win?.show());
  win.once('closed', () => {
    win = undefined;
  });

  const { webContents } = win;
  const leave = (event: { url: string; preventDefault: () => void }) => {
    if (isPageAddress(event.url)) return;
    event.preventDefault();
    openExternal(event.url);
  };
  webContents.on('will-navigate', leave);
  webContents.on('will-redirect', (event) => {
    if (event.isMainFrame) leave(event);
  });
  webContents.on('will-attach-webview', (event) => event.preventDefault());
  webContents.setWindowOpenHandler(({ url }) => {
    openExternal(url);
    return { action: 'deny' };
  });

  // Sent when the page's `beforeunload` handler refuses to close. Electron shows no question by
  // itself: the window just wouldn't close.
  webContents.on('will-prevent-unload', (event) => {
    const answer = win && dialog.showMessageBoxSync(win, leaveQuestion(app.getLocale()));
    if (answer === 1) event.preventDefault();
  });

  const start = `${ORIGIN}/index.html${pendingRoute ? `#/${pendingRoute}` : ''}`;
  pendingRoute = undefined;
  // Fails when the window is closed before its page is there.
  win.loadURL(start).catch(() => {});
}

function bringForward(window: BrowserWindow) {
  if (window.isMinimized()) window.restore();
  window.show();
  window.focus();
}

function openRoute(route: string | undefined) {
  if (!route) return;
  if (win) {
    bringForward(win);
    // Fails when the window is closed meanwhile. The route isn't needed then.
    win.webContents.executeJavaScript(openInPage(route)).catch(() => {});
    return;
  }
  pendingRoute = route;
  // On macOS the program keeps running when its window is closed, so it needs a new one here.
  // Before the program is ready, `start` is still going to open the first window.
  if (app.isReady()) createWindow();
}

/** Only messages of the page itself count: frames inside it may show foreign content. */
function fromApp({ sender, senderFrame }: IpcMainEvent): boolean {
  return sender === win?.webContents && senderFrame === sender.mainFrame;
}

function showReminder() {
  if (!Notification.isSupported()) return;
  reminderNotice = new Notification({
    title,
    body: 'Пять минут для нового навыка — серия ждёт тебя!',
    icon: join(APP_DIR, 'img', 'icon-192.png'),
  });
  reminderNotice.on('click', () => openRoute('continue'));
  reminderNotice.show();
}

function listenToPage(reminder: Reminder) {
  ipcMain.on(messages.reminder, (event, value: unknown) => {
    if (fromApp(event) && typeof value === 'object' && value) reminder.set(value);
  });
  ipcMain.on(messages.notice, (event, value: unknown) => {
    if (!fromApp(event) || typeof value !== 'object' || !value) return;
    const { title, body } = value as Record<string, unknown>;
    if (Notification.isSupported()) new Notification(desktopNotice(title, body)).show();
  });
  ipcMain.on(messages.open, (event, url: unknown) => {
    if (fromApp(event)) openExternal(url);
  });
}

function servePage() {
  protocol.handle('app', async ({ url }) => {
    const file = pageFile(APP_DIR, url);
    return withPolicy(file, await net.fetch(pathToFileURL(file).href), __POLICY__);
  });
}

function limitPage() {
  const { defaultSession } = session;
  defaultSession.setPermissionRequestHandler((_, permission, answer) =>
    answer(isGranted(permission, __SITE__)),
  );
  defaultSession.setPermissionCheckHandler((_, permission) => isGranted(permission, __SITE__));
  defaultSession.webRequest.onBeforeRequest({ urls: ['http://*/*'] }, ({ url }, answer) =>
    answer({ cancel: !isAllowedRequest(url) }),
  );
  // YouTube's player only plays for pages that send a Referer. Pages on `app://` send none.
  defaultSession.webRequest.onBeforeSendHeaders(
    { urls: ['https://www.youtube-nocookie.com/embed/*'] },
    ({ requestHeaders }, answer) =>
      answer({ requestHeaders: { ...requestHeaders, Referer: `${__SITE__}/` } }),
  );
}

function registerLinks() {
  const [, script] = process.argv;
  // Run from the sources, the program is Electron itself, which must be told what script to run.
  if (process.defaultApp && script) {
    app.setAsDefaultProtocolClient(SCHEME, process.execPath, [resolve(script)]);
  } else {
    app.setAsDefaultProtocolClient(SCHEME);
  }
}

function start() {
  registerLinks();
  app.on('second-instance', (_, args) => {
    const link = linkAmong(args);
    if (link) openRoute(routeFromUrl(link));
    else if (win) bringForward(win);
  });
  app.on('open-url', (event, url) => {
    event.preventDefault();
    openRoute(routeFromUrl(url));
  });
  app.on('window-all-closed', () => {
    if (!isMac) app.quit();
  });

  app.whenReady().then(() => {
    nativeTheme.themeSource = 'dark';
    servePage();
    const roles = (['appMenu', 'editMenu', 'viewMenu', 'windowMenu'] as const).map((role) => ({
      role,
    }));
    Menu.setApplicationMenu(isMac ? Menu.buildFromTemplate(roles) : null);
    const reminder = new Reminder(join(app.getPath('userData'), 'reminder.json'), showReminder);
    powerMonitor.on('resume', () => reminder.check());
    listenToPage(reminder);
    limitPage();
    const link = linkAmong(process.argv);
    if (link) pendingRoute = routeFromUrl(link);
    createWindow();
    app.on('activate', () => {
      if (!win) createWindow();
    });
  });
}

app.enableSandbox();
// Windows only shows notifications if the installer gave the program's shortcut the same id.
app.setAppUserModelId(appId);
protocol.registerSchemesAsPrivileged([
  {
    scheme: 'app',
    privileges: {
      standard: true,
      secure: true,
      supportFetchAPI: true,
      corsEnabled: true,
      stream: true,
    },
  },
]);
if (app.requestSingleInstanceLock()) start();
else app.quit();
