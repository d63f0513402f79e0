import { type ComponentChild, render } from 'preact';

declare global {
  /** The button that somebody has pressed before the app was there. */
  var earlyPress: MouseEvent | undefined;
}

const nameOf = (button: Element) => button.ariaLabel ?? button.textContent;

/**
 * Draws the app over the path that the start page shows from the last visit, see kept-view.ts.
 * React's way would empty the page first.
 */
export function takeOver(root: HTMLElement, app: ComponentChild) {
  root.querySelector('.splash')!.remove();
  const press = globalThis.earlyPress;
  const button = (press?.target as Element | undefined)?.closest('button');
  const name = button && nameOf(button);
  render(app, root);
  delete document.documentElement.dataset.start;
  if (button?.isConnected && nameOf(button) === name) {
    button.dispatchEvent(new MouseEvent('click', press));
  }
}
