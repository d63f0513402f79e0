import { type ComponentChild, render } from 'preact';

const nameOf = (button: Element) => button.ariaLabel ?? button.textContent;

/**
 * Draws the app over the path that the start page shows from the last visit, see kept-view.ts.
 * React's way would empty the page first.
 */
export function takeOver(root: HTMLElement, app: ComponentChild) {
  const press = globalThis.earlyPress;
  const button = (press?.target as Element | undefined)?.closest('button');
  const name = button && nameOf(button);
  render(app, root);
  delete document.documentElement.dataset.start;
  // Without a place, so that it doesn't count as the second press of a double one.
  if (button?.isConnected && nameOf(button) === name) button.click();
}
