import type { PointerEvent } from 'react';

/** A sheet closes when pulled this far (in pixels) or this fast (in pixels per millisecond). */
const farEnough = 96;
const fastEnough = 0.5;

/** Lets the sheet follow the finger on its grip, and closes it when it was pulled far enough. */
export function pullDown(
  { currentTarget: grip, pointerId, clientY, timeStamp }: PointerEvent<HTMLElement>,
  sheet: HTMLElement,
  close: () => void,
) {
  const ended = new AbortController();
  const { signal } = ended;
  const end = () => {
    ended.abort();
    delete sheet.dataset.pulled;
    sheet.style.translate = '';
  };

  sheet.dataset.pulled = '';
  grip.setPointerCapture(pointerId);
  grip.addEventListener(
    'pointermove',
    (event) => {
      sheet.style.translate = `0 ${Math.max(0, event.clientY - clientY)}px`;
    },
    { signal },
  );
  grip.addEventListener('pointercancel', end, { signal });
  grip.addEventListener(
    'pointerup',
    (event) => {
      end();
      const distance = event.clientY - clientY;
      const speed = distance / (event.timeStamp - timeStamp);
      if (distance < farEnough && (distance < farEnough / 4 || speed < fastEnough)) return;
      sheet.style.translate = '0 100%';
      Promise.allSettled(sheet.getAnimations().map(({ finished }) => finished)).then(() => {
        close();
        // The sheet comes back if it asks first and then stays open.
        sheet.style.translate = '';
      });
    },
    { signal },
  );
}
