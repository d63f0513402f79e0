import { type RefObject, useLayoutEffect, useRef } from 'react';
import { motionAllowed } from '../../ui/theme-motion';

/**
 * Lets the children marked with `data-glide` glide to their new places after a change. Call the
 * returned function right before the change.
 */
export function useGliding(container: RefObject<HTMLElement | null>): () => void {
  const before = useRef<Map<string, DOMRect> | undefined>(undefined);

  const places = () => {
    const elements = container.current!.querySelectorAll<HTMLElement>('[data-glide]');
    return [...elements].map((element) => [element, element.getBoundingClientRect()] as const);
  };

  useLayoutEffect(() => {
    const old = before.current;
    before.current = undefined;
    if (!old) return;
    for (const [element, { x, y }] of places()) {
      const from = old.get(element.dataset.glide!);
      if (!from || (from.x === x && from.y === y)) continue;
      const start = `translate(${from.x - x}px, ${from.y - y}px)`;
      element.animate(
        { transform: [start, 'none'] },
        { duration: 200, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' },
      );
    }
  });

  return () => {
    if (!motionAllowed()) return;
    before.current = new Map(places().map(([element, at]) => [element.dataset.glide!, at]));
  };
}
