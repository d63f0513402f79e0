import { useEffect, useState } from 'react';
import { motionAllowed } from './theme-motion';

type CountUpProps = { to: number; duration?: number; className?: string };

/** A whole number that climbs from 0, fast at first. */
export function CountUp({ to, duration = 900, className }: CountUpProps) {
  const [shown, setShown] = useState(() => (motionAllowed() ? 0 : to));
  useEffect(() => {
    const time = motionAllowed() ? duration : 0;
    const start = performance.now();
    let frame = requestAnimationFrame(function climb(now) {
      const done = time > 0 ? Math.min(1, Math.max(0, (now - start) / time)) : 1;
      setShown(Math.round(to * (1 - (1 - done) ** 3)));
      if (done < 1) frame = requestAnimationFrame(climb);
    });
    return () => cancelAnimationFrame(frame);
  }, [to, duration]);
  return <span className={className}>{shown}</span>;
}
