import { useEffect, useRef } from 'react';
import { keepScreenAwake } from '../core/device/errands';

/**
 * The phone's back button asks before it leaves the session; the display stays on meanwhile. A link
 * in the session asks too, and says where it leads.
 */
export function useHostHooks(onBack: (wayOn?: string) => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  useEffect(() => {
    const host = globalThis as { ovxSessionBack?: (wayOn?: string) => void };
    host.ovxSessionBack = (wayOn) => latest.current(wayOn);
    keepScreenAwake(true);
    return () => {
      delete host.ovxSessionBack;
      keepScreenAwake(false);
    };
  }, []);
}
