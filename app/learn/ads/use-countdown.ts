import { useEffect, useState } from 'react';

const step = 250;

/** Milliseconds left. The time stands still while the page is hidden. */
export function useCountdown(seconds: number): number {
  const [left, setLeft] = useState(seconds * 1000);
  useEffect(() => {
    let rest = seconds * 1000;
    let lastAt = performance.now();
    let wasShown = !document.hidden;
    const count = () => {
      const now = performance.now();
      if (wasShown) rest = Math.max(0, rest - (now - lastAt));
      lastAt = now;
      wasShown = !document.hidden;
      setLeft(rest);
      if (rest === 0) stop();
    };
    const timer = setInterval(count, step);
    // A hidden page's timers may rest: each change is counted when it happens.
    document.addEventListener('visibilitychange', count);
    const stop = () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', count);
    };
    return stop;
  }, [seconds]);
  return left;
}
