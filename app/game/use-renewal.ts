import { useEffect } from 'react';
import { useAppStore } from '../core/store';

/**
 * Asks anew once the day or the week is over that the shown data belong to: on phones the app stays
 * open overnight. Again every minute until there is something newer, for the device's clock may be fast.
 */
export function useRenewal(endsAt: number | undefined, renew: () => void) {
  const now = useAppStore((state) => state.now);
  useEffect(() => {
    if (endsAt && now >= endsAt) renew();
  }, [now]);
}
