import { createStore } from 'zustand/vanilla';

/** The browser's question whether to install the app. The page says when it is shown, and may do so once. */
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

/** Before anything is drawn: the browser tells it once, and as early as it likes. */
export function watchForInstall() {
  addEventListener('beforeinstallprompt', (event) => {
    event.preventDefault();
    installStore.setState({ prompt: event as InstallPrompt });
  });
  addEventListener('appinstalled', () => {
    installStore.setState({ prompt: undefined, installed: true });
  });
}
