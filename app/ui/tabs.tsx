import type { KeyboardEvent, ReactNode, RefObject } from 'react';

// A row of choices is a list of tabs if each choice changes the content below it, otherwise a group
// of toggle buttons. `panel` is the id of that content, a `tabpanel` that is named by its tab.

export const tabId = (panel: string, value: string | number) => `${panel}-${value}`;

export function choiceRole(panel: string | undefined, value: string | number, isChosen: boolean) {
  if (!panel) return { 'aria-pressed': isChosen };
  return {
    role: 'tab' as const,
    id: tabId(panel, value),
    'aria-selected': isChosen,
    'aria-controls': panel,
    // The Tab key stops once at the list; inside it the arrow keys move the focus.
    tabIndex: isChosen ? 0 : -1,
  };
}

interface ChoiceRowProps {
  className: string | undefined;
  label: string | undefined;
  panel: string | undefined;
  box?: RefObject<HTMLDivElement | null>;
  children: ReactNode;
}

export function ChoiceRow({ className, label, panel, box, children }: ChoiceRowProps) {
  return panel ? (
    <div className={className} role="tablist" aria-label={label} onKeyDown={moveByArrows} ref={box}>
      {children}
    </div>
  ) : (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need a visible legend
    <div className={className} role="group" aria-label={label} ref={box}>
      {children}
    </div>
  );
}

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

function moveByArrows(event: KeyboardEvent<HTMLElement>) {
  const step = steps[event.key];
  // With Alt or ⌘, the arrows are the browser's keys for "back" and "forward".
  if (!step || event.altKey || event.metaKey) return;
  event.preventDefault();
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')];
  const at = tabs.indexOf(event.target as HTMLElement);
  const next = tabs.at((at + step) % tabs.length);
  next?.focus();
  next?.click();
}
