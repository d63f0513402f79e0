import { type ReactNode, useId } from 'react';
import styles from './choice-chips.module.css';

interface ChoiceChipsProps<Value> {
  label: string;
  hint?: ReactNode;
  options: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** A question whose few answers stand side by side. */
export function ChoiceChips<Value extends string | number>({
  label,
  hint,
  options,
  value,
  onChange,
}: ChoiceChipsProps<Value>) {
  const id = useId();
  return (
    <fieldset className={styles.chips} aria-describedby={hint ? `${id}-hint` : undefined}>
      <legend>{label}</legend>
      {options.map((option) => (
        <label key={option.value}>
          <input
            type="radio"
            name={id}
            checked={option.value === value}
            onChange={() => onChange(option.value)}
          />
          <span>{option.label}</span>
        </label>
      ))}
      {hint && <p id={`${id}-hint`}>{hint}</p>}
    </fieldset>
  );
}
