import { useRef } from 'react';
import { randomId } from './device/ids';

/**
 * Adds an id to a request. The id stays the same until the request's content changes: if it is sent
 * again after a lost answer, the server acts only once.
 */
export function useRequestId() {
  const last = useRef<{ text: string; request: string }>(undefined);
  return {
    withId<Wanted extends object>(wanted: Wanted) {
      const text = JSON.stringify(wanted);
      if (last.current?.text !== text) last.current = { text, request: randomId() };
      return { ...wanted, request: last.current.request };
    },
    /** Call this after an answer: from then on the same content is a new request. */
    answered() {
      last.current = undefined;
    },
  };
}
