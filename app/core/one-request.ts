import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { ApiError } from './api/api-client';
import { heedRefusal } from './refused-call';
import { useAppStore } from './store';
import { translate } from './text';

/**
 * In milliseconds. On the first school day a whole region signs in, and the server has a queue of
 * passwords to check.
 */
const longestQueue = 180_000;

/** Shows that the server is busy: a button that only spins for more than a minute looks broken. */
function tellOfQueue() {
  const { locale, toasts, toast } = useAppStore.getState();
  const text = translate(locale, 'errors.busy');
  if (!toasts.some((shown) => shown.text === text)) toast(text);
}

/** Repeats the request while the server is busy, unless the user has left the screen. */
async function repeatWhileBusy<Answer>(
  ask: () => Promise<Answer>,
  isHere: () => boolean,
): Promise<Answer> {
  const begun = Date.now();
  for (;;) {
    try {
      return await ask();
    } catch (error) {
      const isBusy = error instanceof ApiError && error.code === 'busy';
      if (!isBusy || Date.now() - begun > longestQueue) throw error;
      if (isHere()) tellOfQueue();
      await new Promise((resolve) => setTimeout(resolve, 1000 + Math.random() * 2000));
      if (!isHere()) throw error;
    }
  }
}

/** Sent to the window when a button's request has ended, whatever came of it. */
export const requestEnded = 'orvix:requestended';

/** For requests that a button starts: however often it is pressed, only one runs at a time. */
export function useOneRequest() {
  const [busy, setBusy] = useState(false);
  const running = useRef(new Set<string>());
  const left = useRef(false);
  useEffect(
    () => () => {
      left.current = true;
    },
    [],
  );

  /**
   * The answer is dropped when the user has left the screen: they could be in a lesson. `ask` can
   * check this too, by `isHere`, before it goes on. Requests with different `about` may run at the
   * same time: the buttons of a list's other rows must work meanwhile.
   */
  async function run<Answer>(
    ask: (isHere: () => boolean) => Promise<Answer>,
    then: (answer: Answer) => void,
    failed: (error: unknown) => void,
    about = '',
  ) {
    if (running.current.has(about)) return;
    running.current.add(about);
    setBusy(true);
    const isHere = () => !left.current;
    const finish = await repeatWhileBusy(() => ask(isHere), isHere).then(
      (answer) => () => then(answer),
      (error: unknown) => () => {
        heedRefusal(error);
        failed(error);
      },
    );
    running.current.delete(about);
    if (!left.current) {
      flushSync(() => setBusy(running.current.size > 0));
      finish();
    }
    dispatchEvent(new Event(requestEnded));
  }

  return { busy, run };
}
