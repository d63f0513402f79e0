import { useEffect, useRef } from 'react';
import { keepScreenAwake } from '../core/device/actions';
import { dropSpareEntry, keepBackInside } from './router';

/**
 * While a lesson, exam or duel runs, the display stays on, and `onBack` is called when the phone's
 * back button or a link would leave it. `wayOn` is where the link leads.
 */
export function useLeaveGuard(onBack: (wayOn?: string) => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  useEffect(() => {
    const host = globalThis as { ovxSessionBack?: (wayOn?: string) => void };
    host.ovxSessionBack = (wayOn) => latest.current(wayOn);
    keepBackInside();
    keepScreenAwake(true);
    return () => {
      delete host.ovxSessionBack;
      keepScreenAwake(false);
      setTimeout(dropSpareEntry);
    };
  }, []);
}
