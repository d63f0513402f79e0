import { type ComponentChild, render } from 'preact';

const nameOf = (button: Element) => button.ariaLabel ?? button.textContent;

/**
 * Renders the app into the copy of the learn path that the start page has shown; see kept-view.ts.
 * `createRoot` would empty the page first.
 */
export function renderOverKeptView(root: HTMLElement, app: ComponentChild) {
  const press = globalThis.earlyPress;
  const button = (press?.target as Element | undefined)?.closest('button');
  const name = button && nameOf(button);
  render(app, root);
  delete document.documentElement.dataset.start;
  // Repeats the early press on the real button. `click()` has no position, so it isn't taken for
  // the second half of a double press.
  if (button?.isConnected && nameOf(button) === name) button.click();
}
