import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { heedRefusal } from './refused-call';

/** For what somebody asks for by a press: however often they press, one request runs at a time. */
export function useOneRequest() {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const left = useRef(false);
  useEffect(
    () => () => {
      left.current = true;
    },
    [],
  );

  /**
   * An answer is dropped when the person has gone on to something else: they could be in a lesson.
   * `ask` can find that out too, before it goes further.
   */
  async function run<Answer>(
    ask: (isHere: () => boolean) => Promise<Answer>,
    then: (answer: Answer) => void,
    failed: (error: unknown) => void,
  ) {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    const finish = await ask(() => !left.current).then(
      (answer) => () => then(answer),
      (error: unknown) => () => {
        heedRefusal(error);
        failed(error);
      },
    );
    running.current = false;
    if (left.current) return;
    flushSync(() => setBusy(false));
    finish();
  }

  return { busy, run };
}
