import { createStore } from 'zustand/vanilla';

/** The browser's install dialog. The page chooses the moment, but can show it only once. */
interface InstallPrompt extends Event {
  prompt: () => Promise<unknown>;
  userChoice: Promise<{ outcome: 'accepted' | 'dismissed' }>;
}

export interface InstallState {
  prompt: InstallPrompt | undefined;
  installed: boolean;
}

export const installStore = createStore<InstallState>()(() => ({
  prompt: undefined,
  installed: false,
}));

/** Call this before anything is drawn: the browser fires the event only once, maybe very early. */
export function watchForInstall() {
  addEventListener('beforeinstallprompt', (event) => {
    event.preventDefault();
    installStore.setState({ prompt: event as InstallPrompt });
  });
  addEventListener('appinstalled', () => {
    installStore.setState({ prompt: undefined, installed: true });
  });
}
