declare global {
  /** The last click on the start page: the app repeats it, see render-over-kept-view.ts. */
  var earlyPress: MouseEvent | undefined;
}

/** Two presses that are closer than this, in time and in place, are one double press. */
const together = { ms: 350, px: 24 };

let last = { at: -together.ms, x: 0, y: 0, met: [] as (Element | null)[] };
let isSecond = false;
/** The field of a label that was just pressed: the browser fires a click on it next. */
let labelled: Element | null = null;

/** The control and the group of tiles under a press. A label and its field are one control. */
function metBy({ target }: Event) {
  const find = (selector: string) => (target as Element).closest(selector);
  const control = find('a, button, input, label, select, summary, textarea');
  labelled = control instanceof HTMLLabelElement ? control.control : null;
  return [labelled ?? control, find('[data-tiles]')];
}

function remember(event: MouseEvent) {
  last = { at: event.timeStamp, x: event.clientX, y: event.clientY, met: metBy(event) };
}

/**
 * Many people press everything twice. If the first press changes the screen, the second one could
 * pay, answer or leave by accident. So it counts only on the same control. `data-tiles` marks tiles
 * that are pressed fast and move under the finger: there, every press counts.
 */
export function watchPresses() {
  const onClick = (event: MouseEvent) => {
    if (labelled === event.target) {
      labelled = null;
      return;
    }
    const [control, tiles] = last.met;
    // For clicks by keyboards, scripts and screen readers `detail` is 0: they always count. For a
    // mouse it is 2 on a double click; iPhones report 1 for every tap.
    isSecond =
      event.detail > (matchMedia('(pointer: coarse)').matches ? 0 : 1) &&
      event.timeStamp - last.at < together.ms &&
      Math.hypot(event.clientX - last.x, event.clientY - last.y) < together.px;
    if (event.detail) remember(event);
    if (!isSecond || last.met[0] === control || (tiles && last.met[1] === tiles)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const onPointerDown = (event: PointerEvent) => {
    // A disabled control gets no click event, but the press may still be the first of two.
    if ((event.target as Element).closest(':disabled')) remember(event);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // A held Enter key repeats, and would press whatever control gets the focus next.
    if (event.key !== 'Enter' || !event.repeat) return;
    if (!(event.target as Element).closest('a, button')) return;
    event.preventDefault();
    event.stopPropagation();
  };
  if (globalThis.earlyPress) remember(globalThis.earlyPress);
  addEventListener('click', onClick, true);
  addEventListener('pointerdown', onPointerDown, true);
  addEventListener('keydown', onKeyDown, true);
}

/** For a button that stays in place, where a second press would pay again or do something else. */
export function unlessDoublePress(run: () => void) {
  return () => {
    if (!isSecond) run();
  };
}
