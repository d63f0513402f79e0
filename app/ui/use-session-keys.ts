import { useEffect, useRef } from 'react';
import { sheetCloseStack } from './back-button';

/** Handles Enter and Escape wherever the focus is, unless the focused element uses the key. */
export function useSessionKeys(onEnter: () => void, onEscape: () => void) {
  const latest = useRef({ onEnter, onEscape });
  latest.current = { onEnter, onEscape };

  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      // A held Enter key would skip the feedback on the answer.
      if (event.repeat || event.defaultPrevented) return;
      // Not `isComposing`: on many phones it is true until a space follows the word. Only key code
      // 229 means that the keyboard uses the key itself.
      if (event.keyCode === 229) return;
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

/** What is chosen or typed already, or was just disabled, may have the focus, but no use for Enter. */
function hasUseForEnter(target: EventTarget | null): boolean {
  const open = ':enabled:not([aria-disabled="true"], [aria-checked="true"], [aria-pressed="true"])';
  const users = `a, button${open}, input:placeholder-shown, summary, video`;
  return target instanceof Element && target.closest(users) !== null;
}
