import { useEffect, useState } from 'react';

/** Debounce: the value once it has stood for a while, so that what is typed is asked for in a pause. */
export function useSettled<T>(value: T, pause = 300): T {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), pause);
    return () => clearTimeout(timer);
  }, [value, pause]);
  return settled;
}
