import type { KeyboardEvent } from 'react';

/** Enter on something that is chosen already checks the answer instead of choosing it again. */
export function submitOnEnter(onSubmit: () => void) {
  return (event: KeyboardEvent<HTMLButtonElement | HTMLInputElement>) => {
    // Once checked, it keeps the focus for a moment: that press already leads on.
    if (event.key !== 'Enter' || event.isComposing || event.currentTarget.disabled) return;
    event.preventDefault();
    onSubmit();
  };
}
