import { useEffect } from 'react';
import { useAppStore } from '../core/store';

/**
 * Loads data of a day or a week again once that is over: on phones the app stays open overnight.
 * Tries every minute until newer data arrives, because the device's clock may be fast.
 */
export function useReloadAfter(endsAt: number | undefined, reload: () => void) {
  const now = useAppStore((state) => state.now);
  useEffect(() => {
    if (endsAt && now >= endsAt) reload();
  }, [now]);
}
