import { useEffect } from 'react';
import { navigate, useRoute } from '../ui/router';

/** Something that an address asks of its screen, such as `?new=1`. It is met once and leaves the address. */
export function useWish(name: string, meet: () => void) {
  const { path, query } = useRoute();
  const isWished = Boolean(query.get(name));
  useEffect(() => {
    if (!isWished) return;
    navigate(path, { replace: true });
    meet();
  }, [isWished]);
}
