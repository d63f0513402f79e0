import { type RefObject, useLayoutEffect } from 'react';

/**
 * Keeps the chosen option in view where the row scrolls sideways, as on phones. Each option has its
 * value in `data-id`; the row must be positioned, as `offsetLeft` is measured from it.
 */
export function useChosenInView(row: RefObject<HTMLElement | null>, value: string) {
  useLayoutEffect(() => {
    const box = row.current;
    const chosen = box?.querySelector<HTMLElement>(`[data-id="${CSS.escape(value)}"]`);
    if (!box || !chosen) return;
    box.scrollLeft = chosen.offsetLeft - (box.clientWidth - chosen.offsetWidth) / 2;
  }, [value]);
}
