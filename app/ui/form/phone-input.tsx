import { phoneInputMask } from '../format';
import { correctedInput } from './correct-text';

interface PhoneInputProps {
  id: string;
  value: string;
  onChange: (text: string) => void;
  disabled?: boolean;
}

export function PhoneInput({ onChange, ...rest }: PhoneInputProps) {
  return (
    <input
      {...rest}
      name="phone"
      type="tel"
      autoComplete="tel"
      placeholder="+998 90 123 45 67"
      {...correctedInput(phoneInputMask, onChange)}
    />
  );
}
