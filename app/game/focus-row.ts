/** Moves the keyboard's focus to the row of a button that disappears when pressed. */
export function focusRow(button: Element) {
  button.closest<HTMLElement>('[tabindex="-1"]')?.focus({ preventScroll: true });
}
