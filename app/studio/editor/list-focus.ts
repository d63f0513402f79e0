// Whoever writes with the keyboard goes on where something was added, moved or removed. The page is
// drawn anew before the focus moves.

export function focusSoon(id: string) {
  setTimeout(() => document.getElementById(id)?.focus());
}

/** What unfolds at the end of a page would stay below its edge. */
export function showSoon(id: string) {
  setTimeout(() => document.getElementById(id)?.scrollIntoView({ block: 'nearest' }));
}

/** A button that goes with what it deletes hands the focus to the end of its list. */
export function keepFocus(button: HTMLElement) {
  const list = button.closest('[data-list]');
  setTimeout(() => {
    if (button.isConnected) return;
    list?.querySelector<HTMLElement>('[data-add]')?.focus({ preventScroll: true });
  });
}

/** The same button of the place to which something has moved; at the end of the list the other one. */
export function focusMoved(button: HTMLElement, by: -1 | 1) {
  const item = button.closest('[data-item]');
  const place = by < 0 ? item?.previousElementSibling : item?.nextElementSibling;
  setTimeout(() => {
    const buttons = [...(place?.querySelectorAll<HTMLButtonElement>(':scope [data-move]') ?? [])];
    const usable = buttons.filter((other) => !other.disabled);
    (usable.find((other) => other.dataset.move === String(by)) ?? usable[0])?.focus();
  });
}

/** Another device may have moved the text that somebody is writing to another field. */
export function followText() {
  const field = document.activeElement as HTMLInputElement | HTMLTextAreaElement;
  const { value, selectionStart, selectionEnd } = field;
  // Only what takes letters has a caret.
  if (!value || typeof selectionStart !== 'number') return;
  setTimeout(() => {
    if (field.isConnected && field.value === value) return;
    const fields = document.querySelectorAll<typeof field>(field.localName);
    const moved = [...fields].find((other) => other.value === value);
    moved?.focus();
    moved?.setSelectionRange(selectionStart, selectionEnd);
  });
}
