import { phoneInputMask } from '../format';

interface PhoneInputProps {
  id: string;
  value: string;
  onChange: (text: string) => void;
  disabled?: boolean;
}

const isDigit = (character: string | undefined) => character !== undefined && /\d/.test(character);

/** Where the cursor goes after the number is grouped anew: the same digits stay behind it. */
function cursorAfterMask(masked: string, digitsBehind: number, isForward: boolean): number {
  let at = masked.length;
  for (let left = digitsBehind; at > 0 && left > 0; at--) if (isDigit(masked[at - 1])) left--;
  // The mask puts a deleted space back. Skip it, so that the next Backspace deletes a digit.
  if (!isForward) while (at > 0 && masked[at - 1] === ' ') at--;
  return at;
}

export function PhoneInput({ id, value, onChange, disabled }: PhoneInputProps) {
  return (
    <input
      id={id}
      name="phone"
      type="tel"
      autoComplete="tel"
      placeholder="+998 90 123 45 67"
      value={value}
      disabled={disabled}
      onInput={(event) => {
        const input = event.currentTarget;
        const typed = input.value;
        const behind = typed.slice(input.selectionEnd ?? typed.length).replace(/\D/g, '').length;
        const masked = phoneInputMask(typed);
        if (masked !== typed) {
          const isForward = (event as unknown as InputEvent).inputType === 'deleteContentForward';
          const cursor = cursorAfterMask(masked, behind, isForward);
          input.value = masked;
          input.setSelectionRange(cursor, cursor);
        }
        onChange(masked);
      }}
    />
  );
}
