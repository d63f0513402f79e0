import { useState } from 'react';

interface NumberInputProps {
  id: string;
  value: number;
  min: number;
  max: number;
  onChange: (value: number) => void;
}

/**
 * For whole numbers. What is typed stays as it is while somebody types, or an emptied field would fill
 * itself; the caller gets the number within its limits.
 */
export function NumberInput({ id, value, min, max, onChange }: NumberInputProps) {
  const [typed, setTyped] = useState<string>();
  return (
    <input
      id={id}
      inputMode="numeric"
      autoComplete="off"
      value={typed ?? value}
      onInput={(event) => {
        const text = event.currentTarget.value;
        setTyped(text);
        // "10 000" and "10.000" are thousands, "2,5" isn't.
        const plain = text.replace(/[\s.,](?=\d{3}(?!\d))/g, '').replace(',', '.');
        const number = Math.round(Number(plain)) || 0;
        onChange(Math.min(max, Math.max(min, number)));
      }}
      onBlur={() => setTyped(undefined)}
    />
  );
}
