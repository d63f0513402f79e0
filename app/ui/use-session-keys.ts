import { useEffect, useRef } from 'react';
import { sheetCloseStack } from './back-button';

/** Enter and Escape, wherever the focus is and unless something there has a use for the key. */
export function useSessionKeys(onEnter: () => void, onEscape: () => void) {
  const latest = useRef({ onEnter, onEscape });
  latest.current = { onEnter, onEscape };

  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      // Held down, Enter would run through the feedback.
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

/** What was used up or disabled a moment ago may still have the focus; it has no use for anything. */
function hasUseForEnter(target: EventTarget | null): boolean {
  const users = 'a, button:enabled:not([aria-disabled="true"]), input:enabled, video';
  return target instanceof Element && target.closest(users) !== null;
}
