import { vi } from 'vitest';
import type { AppState } from './app-state';

let openPages: (() => void)[] = [];

function closePages() {
  for (const close of openPages) close();
  openPages = [];
}

/** For tests: the parts of a browser that the store uses. Its storage outlives the pages. */
export function createBrowser(storage = new Map<string, string>()) {
  return {
    storage,
    stored: (key: string): unknown => JSON.parse(storage.get(key) ?? 'null'),

    /**
     * Opens the page, or reloads it: only what is in storage survives. With `beside` the other
     * pages stay open as further windows, which notice changes when the test fires `storage`.
     */
    async open({ api = null, beside = false }: { api?: string | null; beside?: boolean } = {}) {
      if (!beside) closePages();
      vi.resetModules();
      const events = new EventTarget();
      const root = { lang: 'ru', dataset: {}, style: { setProperty: () => {} } };
      const page = {
        documentElement: root,
        visibilityState: 'visible',
        querySelector: () => null,
        addEventListener: events.addEventListener.bind(events),
      };
      vi.stubGlobal('window', globalThis);
      vi.stubGlobal('document', page);
      vi.stubGlobal('addEventListener', events.addEventListener.bind(events));
      vi.stubGlobal('matchMedia', () => ({ matches: false }));
      vi.stubGlobal('navigator', { language: 'ru-RU', onLine: true });
      vi.stubGlobal('OVX_CONFIG', { api });
      const methods = {
        getItem: (key: string) => storage.get(key) ?? null,
        setItem: (key: string, text: string) => void storage.set(key, text),
        removeItem: (key: string) => void storage.delete(key),
      };
      const localStorage = new Proxy(methods, {
        ownKeys: () => [...storage.keys()],
        getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
      });
      vi.stubGlobal('localStorage', localStorage);

      const { useAppStore } = await import('../store');
      const { loadRules } = await import('./rules');
      await loadRules();
      // A closed page may still have timers and requests; without a session they do nothing.
      const close = () => useAppStore.setState({ session: null });
      openPages.push(close);
      return {
        root,
        close,
        get: useAppStore.getState,
        /** An event of the window or the document. */
        fire: (type: string, data: object = {}) =>
          events.dispatchEvent(Object.assign(new Event(type), data)),
        until: (isSo: (state: AppState) => boolean) =>
          new Promise<void>((resolve) => {
            const look = (state: AppState) => isSo(state) && resolve();
            useAppStore.subscribe(look);
            look(useAppStore.getState());
          }),
      };
    },
  };
}

export type TestPage = Awaited<ReturnType<ReturnType<typeof createBrowser>['open']>>;
