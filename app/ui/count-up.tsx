import { useEffect, useRef, useState } from 'react';
import { motionAllowed } from './theme-motion';

type CountUpProps = {
  to: number;
  from?: number;
  duration?: number;
  format?: (n: number) => string;
  className?: string;
};

/** Animates to the whole number `to`: first from `from`, later from the number that is shown. */
export function CountUp({
  to,
  from = 0,
  duration = 900,
  format = String,
  className,
}: CountUpProps) {
  const [shown, setShown] = useState(() => (motionAllowed() ? from : to));
  const latest = useRef(shown);
  latest.current = shown;
  useEffect(() => {
    const first = latest.current;
    if (first === to) return undefined;
    const time = motionAllowed() ? duration : 0;
    const start = performance.now();
    let frame = requestAnimationFrame(function climb(now) {
      const done = time > 0 ? Math.min(1, Math.max(0, (now - start) / time)) : 1;
      setShown(Math.round(to - (to - first) * (1 - done) ** 3));
      if (done < 1) frame = requestAnimationFrame(climb);
    });
    return () => cancelAnimationFrame(frame);
  }, [to, duration]);
  return <span className={className}>{format(shown)}</span>;
}
