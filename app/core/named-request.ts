import { useRef } from 'react';
import { randomId } from './device/ids';

/**
 * Names what somebody asks for, the same until they ask for something else: sent again after a lost
 * answer, it is done once.
 */
export function useNamedRequest() {
  const last = useRef<{ text: string; request: string }>(undefined);
  return {
    named<Wanted extends object>(wanted: Wanted) {
      const text = JSON.stringify(wanted);
      if (last.current?.text !== text) last.current = { text, request: randomId() };
      return { ...wanted, request: last.current.request };
    },
    /** From here on the same would be a new wish. */
    answered() {
      last.current = undefined;
    },
  };
}
