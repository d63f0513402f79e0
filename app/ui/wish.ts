import { useEffect } from 'react';
import { navigate, useRoute } from './router';

/** Something that an address asks of its screen, such as `?new=1`. It is met once and leaves the address. */
export function useWish(name: string, meet: (value: string) => void) {
  const { path, query } = useRoute();
  const wish = query.get(name);
  useEffect(() => {
    if (!wish) return;
    navigate(path, { replace: true });
    meet(wish);
  }, [wish]);
}
