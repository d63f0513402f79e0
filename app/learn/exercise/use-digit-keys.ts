import { useLayoutEffect, useRef } from 'react';
import { sheetCloseStack } from '../../ui/back-button';

/** The keys 1 to 9 pick the entry shown at that place; `onPick` gets the place counted from 0. */
export function useDigitKeys(count: number, onPick: (place: number) => void, enabled: boolean) {
  const pick = useRef(onPick);
  pick.current = onPick;

  useLayoutEffect(() => {
    if (!enabled) return;
    const onKey = (event: KeyboardEvent) => {
      if (event.ctrlKey || event.altKey || event.metaKey || isTextField(event.target)) return;
      if (sheetCloseStack.length > 0) return;
      const place = /^[1-9]$/.test(event.key) ? Number(event.key) : 0;
      if (place < 1 || place > count) return;
      event.preventDefault();
      pick.current(place - 1);
    };
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, [count, enabled]);
}

function isTextField(target: EventTarget | null): boolean {
  return target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
}
