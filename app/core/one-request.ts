import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { ApiError } from './api/api-client';
import { heedRefusal } from './refused-call';
import { useAppStore } from './store';
import { translate } from './text';

/** Milliseconds. On the first school day a whole region signs in, and the server takes one after the other. */
const longestQueue = 180_000;

/** A button that only turns, for a minute and more, looks broken. */
function tellOfQueue() {
  const { locale, toasts, toast } = useAppStore.getState();
  const text = translate(locale, 'errors.busy');
  if (!toasts.some((shown) => shown.text === text)) toast(text);
}

/** Whoever has gone on to something else stops waiting. */
async function inLine<Answer>(ask: () => Promise<Answer>, isHere: () => boolean): Promise<Answer> {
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
    const isHere = () => !left.current;
    const finish = await inLine(() => ask(isHere), isHere).then(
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
