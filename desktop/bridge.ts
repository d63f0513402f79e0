import { contextBridge, ipcRenderer } from 'electron';
import { desktopNotice, messages } from './messages';

// The preload script: runs before the page's scripts and isolated from them. The page gets only
// these functions, and no access to Electron itself.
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
