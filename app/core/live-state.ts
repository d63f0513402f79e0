import { useState } from 'react';

/**
 * State that changes at once, not with the next drawing: timers and a second press in the same frame
 * find it as it is. The second value changes some of it and has it drawn.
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
