import { type RefObject, useLayoutEffect } from 'react';

/**
 * On phones a row of choices scrolls sideways; the chosen one must not hide beyond the edge. Each names
 * its value in `data-id`, and the row is what they are placed in.
 */
export function useChosenInView(row: RefObject<HTMLElement | null>, value: string) {
  useLayoutEffect(() => {
    const box = row.current;
    const chosen = box?.querySelector<HTMLElement>(`[data-id="${CSS.escape(value)}"]`);
    if (!box || !chosen) return;
    box.scrollLeft = chosen.offsetLeft - (box.clientWidth - chosen.offsetWidth) / 2;
  }, [value]);
}
