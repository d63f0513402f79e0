import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { motionAllowed } from './theme-motion';

interface BumpOnChangeProps {
  value: number;
  children: ReactNode;
}

const easing = 'cubic-bezier(0.34, 1.56, 0.64, 1)';

/** Pops its content whenever the value changes, in gold when it has grown. */
export function BumpOnChange({ value, children }: BumpOnChangeProps) {
  const content = useRef<HTMLSpanElement>(null);
  const last = useRef(value);
  useLayoutEffect(() => {
    const grown = value > last.current;
    if (value === last.current) return;
    last.current = value;
    if (!motionAllowed()) return;
    content.current!.animate(
      [{ easing }, { transform: 'scale(1.32)', offset: 0.35, easing }, {}],
      450,
    );
    // A separate animation: with a colour in it, the movement too would run on the main thread.
    const color = 'var(--gold-text)';
    if (grown) content.current!.animate([{ color }, { color }], 450);
  }, [value]);
  return <span ref={content}>{children}</span>;
}
