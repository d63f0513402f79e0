import { useEffect } from 'react';
import { navigate, useRoute } from './router';

/** If the address asks for something, such as `?new=1`, calls `run` once and removes the query. */
export function useQueryAction(name: string, run: (value: string) => void) {
  const { path, query } = useRoute();
  const value = query.get(name);
  useEffect(() => {
    if (!value) return;
    navigate(path, { replace: true });
    run(value);
  }, [value]);
}
