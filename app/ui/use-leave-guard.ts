import { useEffect, useLayoutEffect, useRef } from 'react';
import { keepScreenAwake } from '../core/device/actions';
import { fitSpareEntry } from './router';

/**
 * What adds the spare entry. It can't come earlier: Firefox goes back past an entry on which nobody
 * has pressed anything.
 */
const presses = ['click', 'keydown'] as const;

/**
 * While a lesson, exam or duel runs, the display stays on, and `onBack` is called when the phone's
 * back button or a link would leave it. `wayOn` is where the link leads.
 */
export function useLeaveGuard(onBack: (wayOn?: string) => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  // What `useEffect` has set up ends only after the next paint. Until then a lesson that was left would
  // still take each press of "back" for itself.
  useLayoutEffect(() => {
    const host = globalThis as { ovxSessionBack?: (wayOn?: string) => void };
    host.ovxSessionBack = (wayOn) => latest.current(wayOn);
    return () => {
      delete host.ovxSessionBack;
    };
  }, []);
  useEffect(() => {
    for (const press of presses) addEventListener(press, fitSpareEntry);
    keepScreenAwake(true);
    return () => {
      for (const press of presses) removeEventListener(press, fitSpareEntry);
      keepScreenAwake(false);
      setTimeout(fitSpareEntry);
    };
  }, []);
}
