import { useLayoutEffect, useRef } from 'react';

interface CodeInputProps {
  id: string;
  value: string;
  onChange: (text: string) => void;
}

/** Appears once the SMS is on its way, and waits for it with the cursor inside. */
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
      onInput={(event) => {
        const input = event.currentTarget;
        // Written back at once: a refused character changes no state, so nothing would redraw.
        input.value = input.value.replace(/\D/g, '').slice(0, 6);
        onChange(input.value);
      }}
    />
  );
}
