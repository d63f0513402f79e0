import { useState } from 'react';

/**
 * State that changes at once and not only with the next render: timers and a second press in the
 * same frame see the new values. The returned function changes some fields and renders.
 */
export function useLiveState<State extends object>(first: () => State) {
  const [state] = useState(first);
  const [, setDrawings] = useState(0);
  const show = (changes: Partial<State>) => {
    Object.assign(state, changes);
    setDrawings((count) => count + 1);
  };
  return [state, show] as const;
}
