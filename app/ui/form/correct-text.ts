/**
 * Puts a corrected text into the field that somebody types in. Left to the redraw, the cursor would jump
 * to the end, and with it whatever they type next.
 */
export function correctText(field: HTMLInputElement, text: string, cursor = field.selectionEnd) {
  if (text !== field.value) {
    field.value = text;
    field.setSelectionRange(cursor, cursor);
  }
  return text;
}

/**
 * What a field does that corrects letters as they are typed. A phone's keyboard composes whole words: one
 * that changes meanwhile would be there twice, so it is corrected once it is done.
 */
export function correctedInput(correct: (text: string) => string, onText: (text: string) => void) {
  const take = (event: { currentTarget: HTMLInputElement; isComposing?: boolean }) => {
    const field = event.currentTarget;
    onText(event.isComposing ? field.value : correctText(field, correct(field.value)));
  };
  return { onInput: take, onCompositionEnd: take };
}
