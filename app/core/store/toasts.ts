import type { AppActions, Toast } from './app-state';
import type { Store } from './store-part';

export function toastActions({ get, set }: Store): Pick<AppActions, 'toast' | 'dismissToast'> {
  let lastId = 0;
  const timers = new Map<number, ReturnType<typeof setTimeout>>();
  return {
    toast(text, kind = 'info', action) {
      const { toasts } = get();
      // What goes wrong again and again says so in one place: three of them would cover a phone's page.
      const before = toasts.find((toast) => kind === 'error' && toast.text === text);
      if (!before) lastId += 1;
      const id = before?.id ?? lastId;
      const toast: Toast = { id, text, kind, ...(action && { action }) };
      set({
        toasts: before
          ? toasts.map((other) => (other === before ? toast : other))
          : [...toasts.slice(-2), toast],
      });
      clearTimeout(timers.get(id));
      timers.set(
        id,
        setTimeout(() => get().dismissToast(id), action ? 6000 : 3200),
      );
    },
    dismissToast(id) {
      timers.delete(id);
      set({ toasts: get().toasts.filter((toast) => toast.id !== id) });
    },
  };
}
