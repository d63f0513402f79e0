import { goBack, guardBack } from './router';

/** The close function of each open sheet, in the order of opening: the last sheet is on top. */
export const sheetCloseStack: (() => void)[] = [];

/** What the mobile wrapper calls when the phone's back button is pressed. */
interface BackHooks {
  ovxBack: () => 'handled' | 'exit';
  brannocBack: () => 'handled' | 'exit';
  /** Set while a lesson, exam or duel runs. Asks before leaving it. */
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

// Runs on import. Sheets and lessons import this module, so that "back" works as soon as one opens.
hooks.ovxBack = back;
hooks.brannocBack = back;
guardBack({
  holds: () => sheetCloseStack.length > 0 || hooks.ovxSessionBack !== undefined,
  ask: back,
});
