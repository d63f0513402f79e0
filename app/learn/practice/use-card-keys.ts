import { useEffect, useRef } from 'react';

interface CardKeys {
  flip: () => void;
  again: () => void;
  know: () => void;
  close: () => void;
}

/** Space turns the card, the arrows lay it aside, wherever the focus is. */
export function useCardKeys(keys: CardKeys) {
  const latest = useRef(keys);
  latest.current = keys;
  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      const { key, repeat, target } = event;
      if (repeat || event.ctrlKey || event.altKey || event.metaKey) return;
      const { flip, again, know, close } = latest.current;
      // On a button, Space presses that button.
      const isOnButton = target instanceof Element && target.closest('button') !== null;
      if (key === 'ArrowLeft') again();
      else if (key === 'ArrowRight') know();
      else if (key === 'Escape') close();
      else if (key === ' ' && !isOnButton) flip();
      else return;
      event.preventDefault();
    };
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, []);
}
