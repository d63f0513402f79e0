declare global {
  /** On the path of the last visit, before the app was there; see take-over.ts. */
  var earlyPress: MouseEvent | undefined;
}

/** Two presses that are closer than this, in time and in place, are one for whoever presses. */
const together = { ms: 350, px: 24 };

let last = { at: -together.ms, x: 0, y: 0, met: [] as (Element | null)[] };
let isSecond = false;
/** What a press on a label is about to press as well. */
let labelled: Element | null = null;

/** The control and the tiles that a press meets. A label and its field are one control. */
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
 * Many people press twice, and the second press falls on what has just come to lie there: it would
 * pay, answer or leave unseen. So it counts only on the control that the first one met. Tiles are
 * pressed fast, and move under the finger: `data-tiles` marks a group in which every press counts.
 */
export function watchPresses() {
  const onClick = (event: MouseEvent) => {
    if (labelled === event.target) {
      labelled = null;
      return;
    }
    const [control, tiles] = last.met;
    // Keyboards, scripts and screen readers press without a place, and mean it each time. A mouse
    // counts its own presses; iPhones report one for every tap.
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
    // No click will follow, but it was a press all the same.
    if ((event.target as Element).closest(':disabled')) remember(event);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // Held down, Enter would press whatever comes to have the focus.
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

/** For a button that stays where it is, and then does something else or pays again. */
export function unlessDoublePress(run: () => void) {
  return () => {
    if (!isSecond) run();
  };
}
