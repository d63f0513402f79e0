import { useEffect } from 'react';
import { navigate, useRoute } from './router';

/** If the address asks for something, such as `?new=1`, calls `meet` once and removes the query. */
export function useWish(name: string, meet: (value: string) => void) {
  const { path, query } = useRoute();
  const wish = query.get(name);
  useEffect(() => {
    if (!wish) return;
    navigate(path, { replace: true });
    meet(wish);
  }, [wish]);
}
