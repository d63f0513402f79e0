import { useLayoutEffect, useRef } from 'react';
import { correctedInput } from './correct-text';

interface CodeInputProps {
  id: string;
  value: string;
  onChange: (text: string) => void;
}

/** The field for the code from an SMS. It appears once the SMS was sent, and takes the focus. */
export function CodeInput({ id, value, onChange }: CodeInputProps) {
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => field.current?.focus(), []);
  return (
    <input
      ref={field}
      id={id}
      name="code"
      inputMode="numeric"
      autoComplete="one-time-code"
      placeholder="••••••"
      value={value}
      {...correctedInput((typed) => typed.replace(/\D/g, '').slice(0, 6), onChange)}
    />
  );
}
