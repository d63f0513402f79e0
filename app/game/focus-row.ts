/** For a button that goes when it is pressed: whoever uses the keyboard goes on from its row. */
export function focusRow(button: Element) {
  button.closest<HTMLElement>('[tabindex="-1"]')?.focus({ preventScroll: true });
}
