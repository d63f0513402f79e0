/** Two presses that are closer than this, in time and in place, are one double press. */
const together = { ms: 350, px: 24 };

let last = { at: -together.ms, x: 0, y: 0, fast: null as Element | null };
/** The field of a label that was just pressed: the browser fires a click on it next. */
let labelled: Element | null = null;

function remember({ target, timeStamp: at, clientX: x, clientY: y }: MouseEvent) {
  last = { at, x, y, fast: (target as Element).closest('[data-fast], video') };
}

/**
 * Many people press everything twice. The second press would undo the first one, pay again, or hit
 * what has come to lie there. So it never counts, except where fast presses are meant: `data-fast`
 * marks a control or a group, such as tiles that move under the finger.
 */
export function watchPresses() {
  const onClick = (event: MouseEvent) => {
    if (labelled === event.target) {
      labelled = null;
      return;
    }
    const { fast } = last;
    // For clicks by keyboards, scripts and screen readers `detail` is 0: they always count. For a
    // mouse it is 2 on a double click; iPhones report 1 for every tap.
    const isSecond =
      event.timeStamp - last.at < together.ms &&
      Math.hypot(event.clientX - last.x, event.clientY - last.y) < together.px &&
      event.detail > (matchMedia('(pointer: coarse)').matches ? 0 : 1);
    if (event.detail) remember(event);
    if (isSecond && !(fast && last.fast === fast)) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    const pressed = (event.target as Element).closest('input, label');
    labelled = pressed instanceof HTMLLabelElement ? pressed.control : null;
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
