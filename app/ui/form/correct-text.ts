/**
 * Puts a corrected text into the field that somebody types in. If the next render did that, the
 * cursor would jump to the end of the text, and a refused character would stay.
 */
export function correctText(field: HTMLInputElement, text: string, cursor: number) {
  if (text !== field.value) {
    field.value = text;
    field.setSelectionRange(cursor, cursor);
  }
  return text;
}

interface TypedEvent {
  currentTarget: HTMLInputElement;
  isComposing?: boolean;
  inputType?: string;
}

/**
 * Event handlers for a field that corrects its text as it is typed. The cursor stays behind the same
 * text. Phone keyboards compose whole words, and one that is changed meanwhile would appear twice:
 * it is corrected once it is complete.
 */
export function correctedInput(correct: (text: string) => string, onText: (text: string) => void) {
  const take = ({ currentTarget: field, isComposing, inputType }: TypedEvent) => {
    if (isComposing) return onText(field.value);
    const text = correct(field.value);
    const at = field.selectionEnd ?? field.value.length;
    const next = field.value.slice(at).trim().charAt(0);
    // Where nothing stands before it, it goes behind what the correction has put there, as "+998".
    let cursor = correct(field.value.slice(0, at)).length || Math.max(0, correct(next).length - 1);
    // The correction has put back a space that somebody has deleted. Passes it, to get any further.
    if (inputType === 'deleteContentForward' && text[cursor] === ' ') cursor += 1;
    onText(correctText(field, text, cursor));
  };
  return { onInput: take, onCompositionEnd: take };
}
