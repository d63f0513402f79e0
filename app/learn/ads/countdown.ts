import { useEffect, useState } from 'react';

const step = 250;

/** Calls `tell` with the milliseconds left, down to 0. Pauses while the page is hidden. */
export function countDown(seconds: number, tell: (left: number) => void): () => void {
  let left = seconds * 1000;
  let lastAt = performance.now();
  let wasShown = !document.hidden;
  const count = () => {
    const now = performance.now();
    if (wasShown) left = Math.max(0, left - (now - lastAt));
    lastAt = now;
    wasShown = !document.hidden;
    tell(left);
    if (left === 0) stop();
  };
  const timer = setInterval(count, step);
  // Browsers slow down the timers of hidden pages, so each change of visibility is counted at once.
  document.addEventListener('visibilitychange', count);
  const stop = () => {
    clearInterval(timer);
    document.removeEventListener('visibilitychange', count);
  };
  return stop;
}

export function useCountdown(seconds: number): number {
  const [left, setLeft] = useState(seconds * 1000);
  useEffect(() => countDown(seconds, setLeft), [seconds]);
  return left;
}
