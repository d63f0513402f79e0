import { type ReactNode, useId } from 'react';
import styles from './choice-chips.module.css';

interface ChoiceChipsProps<Value> {
  label: string;
  hint?: ReactNode;
  options: readonly { value: Value; text: string }[];
  chosen: Value;
  onChoose: (value: Value) => void;
}

/** A question whose few answers stand side by side. */
export function ChoiceChips<Value extends string | number>({
  label,
  hint,
  options,
  chosen,
  onChoose,
}: ChoiceChipsProps<Value>) {
  const id = useId();
  return (
    <fieldset className={styles.chips} aria-describedby={hint ? `${id}-hint` : undefined}>
      <legend>{label}</legend>
      {options.map(({ value, text }) => (
        <label key={value}>
          <input
            type="radio"
            name={id}
            checked={value === chosen}
            onChange={() => onChoose(value)}
          />
          <span>{text}</span>
        </label>
      ))}
      {hint && <p id={`${id}-hint`}>{hint}</p>}
    </fieldset>
  );
}
