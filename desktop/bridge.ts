import { contextBridge, ipcRenderer } from 'electron';
import { desktopNotice, messages } from './messages';

// Runs in the page's process, in a world of its own, before the page's scripts. The page gets these
// functions and nothing of Electron.
contextBridge.exposeInMainWorld('ovxDesktop', {
  platform: process.platform,
  setReminder(on: unknown, h: unknown, m: unknown) {
    const reminder = { on: Boolean(on), h: Number(h) || 0, m: Number(m) || 0 };
    ipcRenderer.send(messages.reminder, reminder);
  },
  notify(title: unknown, body: unknown) {
    ipcRenderer.send(messages.notice, desktopNotice(title, body));
  },
  openExternal(url: unknown) {
    ipcRenderer.send(messages.open, String(url));
  },
});
