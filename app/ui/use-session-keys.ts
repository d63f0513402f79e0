import { useEffect, useRef } from 'react';
import { sheetCloseStack } from './back-button';

/** Handles Enter and Escape wherever the focus is, unless the focused element uses the key. */
export function useSessionKeys(onEnter: () => void, onEscape: () => void) {
  const latest = useRef({ onEnter, onEscape });
  latest.current = { onEnter, onEscape };

  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      // A held Enter key would skip the feedback on the answer.
      if (event.repeat || event.defaultPrevented || event.isComposing) return;
      if (sheetCloseStack.length > 0) return;
      if (event.key === 'Escape') {
        latest.current.onEscape();
      } else if (event.key === 'Enter' && !hasUseForEnter(event.target)) {
        event.preventDefault();
        latest.current.onEnter();
      }
    };
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, []);
}

/** A control that was just disabled may still have the focus, but doesn't use the key. */
function hasUseForEnter(target: EventTarget | null): boolean {
  const users = 'a, button:enabled:not([aria-disabled="true"]), input:enabled, summary, video';
  return target instanceof Element && target.closest(users) !== null;
}
