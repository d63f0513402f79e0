import type { AppActions, Toast } from './app-state';
import type { Store } from './store-part';

export function toastActions({ get, set }: Store): Pick<AppActions, 'toast' | 'dismissToast'> {
  let lastId = 0;
  return {
    toast(text, kind = 'info', action) {
      lastId += 1;
      const toast: Toast = { id: lastId, text, kind, ...(action && { action }) };
      // Offline, a failed change and the loading that follows it say the same.
      const others = get().toasts.filter((shown) => shown.text !== text || shown.action);
      set({ toasts: [...others.slice(-2), toast] });
      setTimeout(() => get().dismissToast(toast.id), action ? 6000 : 3200);
    },
    dismissToast(id) {
      set({ toasts: get().toasts.filter((toast) => toast.id !== id) });
    },
  };
}
