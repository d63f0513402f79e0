import { goBack, guardBack } from './router';

/** What closes each open sheet, in the order of opening; the last one is on top. */
export const sheetCloseStack: (() => void)[] = [];

/** What the mobile wrapper calls when the phone's back button is pressed. */
interface BackHooks {
  ovxBack: () => 'handled' | 'exit';
  brannocBack: () => 'handled' | 'exit';
  /** Set by a running session, which asks before it is left. */
  ovxSessionBack?: () => void;
}

const hooks = globalThis as unknown as BackHooks;

function back(): 'handled' | 'exit' {
  const closeSheet = sheetCloseStack.at(-1);
  if (closeSheet) {
    closeSheet();
    return 'handled';
  }
  if (hooks.ovxSessionBack) {
    hooks.ovxSessionBack();
    return 'handled';
  }
  if (['/learn', '/welcome', '/'].includes(location.hash.slice(1) || '/')) return 'exit';
  goBack('/learn');
  return 'handled';
}

// In place as soon as there can be a sheet or a session to lose.
hooks.ovxBack = back;
hooks.brannocBack = back;
guardBack({
  holds: () => sheetCloseStack.length > 0 || hooks.ovxSessionBack !== undefined,
  ask: back,
});
