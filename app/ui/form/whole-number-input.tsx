import { useState } from 'react';
import { readWholeNumber } from './whole-number';

interface WholeNumberInputProps {
  id?: string;
  'aria-label'?: string;
  'aria-invalid'?: true;
  value: number;
  onChange: (value: number) => void;
}

export function WholeNumberInput({ value, onChange, ...rest }: WholeNumberInputProps) {
  // Whoever makes 200000 of 100000 begins with the first digit: the zeros behind it stay meanwhile.
  const [typed, setTyped] = useState('');
  return (
    <input
      {...rest}
      inputMode="numeric"
      autoComplete="off"
      value={typed && Number(typed) === value ? typed : value}
      onInput={(event) => {
        onChange(readWholeNumber(event.currentTarget));
        setTyped(event.currentTarget.value);
      }}
      onBlur={() => setTyped('')}
    />
  );
}
