import { useEffect, useRef } from 'react';
import { keepScreenAwake } from '../../core/device/bridge';

/** The phone's back button asks before it leaves the session; the display stays on meanwhile. */
export function useHostHooks(onBack: () => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  useEffect(() => {
    const host = globalThis as { ovxSessionBack?: () => void };
    host.ovxSessionBack = () => latest.current();
    keepScreenAwake(true);
    return () => {
      delete host.ovxSessionBack;
      keepScreenAwake(false);
    };
  }, []);
}
