import { CircleAlert, CircleCheck, Info, Zap } from 'lucide-react';
import { useAppStore } from '../core/store';
import type { Toast } from '../core/store/app-state';
import styles from './toast-stack.module.css';

const icons = { success: CircleCheck, error: CircleAlert, xp: Zap, info: Info };

export function ToastStack() {
  const toasts = useAppStore((s) => s.toasts);
  return (
    <div className={styles.stack} role="status">
      {toasts.map((toast) => (
        <ToastRow key={toast.id} toast={toast} />
      ))}
    </div>
  );
}

function ToastRow({ toast: { id, text, kind, action } }: { toast: Toast }) {
  const Icon = icons[kind] ?? Info;
  return (
    <div className={styles.toast} data-kind={kind}>
      <Icon
        size={20}
        strokeWidth={2.2}
        fill={kind === 'xp' ? 'currentColor' : 'none'}
        aria-hidden="true"
      />
      <span>{text}</span>
      {action && (
        <button
          type="button"
          onClick={() => {
            action.run();
            useAppStore.getState().dismissToast(id);
          }}
        >
          {action.label}
        </button>
      )}
    </div>
  );
}
