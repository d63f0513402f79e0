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
