/**
 * Puts a corrected text into the field that somebody types in. If the next render did that, the
 * cursor would jump to the end of the text.
 */
export function correctText(field: HTMLInputElement, text: string, cursor = field.selectionEnd) {
  if (text !== field.value) {
    field.value = text;
    field.setSelectionRange(cursor, cursor);
  }
  return text;
}

/**
 * Event handlers for a field that corrects its text as it is typed. Phone keyboards compose whole
 * words, and one that is changed meanwhile would appear twice: it is corrected once it is complete.
 */
export function correctedInput(correct: (text: string) => string, onText: (text: string) => void) {
  const take = (event: { currentTarget: HTMLInputElement; isComposing?: boolean }) => {
    const field = event.currentTarget;
    onText(event.isComposing ? field.value : correctText(field, correct(field.value)));
  };
  return { onInput: take, onCompositionEnd: take };
}
