import styles from './toggle-chips.module.css';

interface ToggleChipsProps<Value extends string> {
  label: string;
  options: readonly { value: Value; label: string }[];
  value: readonly Value[];
  onChange: (value: Value[]) => void;
}

/** Chips of which any number can be chosen; the latest choice is the last in `value`. */
export function ToggleChips<Value extends string>({
  label,
  options,
  value,
  onChange,
}: ToggleChipsProps<Value>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need a visible legend
    <div className={styles.chips} role="group" aria-label={label}>
      {options.map((option) => {
        const isChosen = value.includes(option.value);
        return (
          <button
            key={option.value}
            type="button"
            aria-pressed={isChosen}
            onClick={() =>
              onChange(
                isChosen
                  ? value.filter((other) => other !== option.value)
                  : [...value, option.value],
              )
            }
          >
            {option.label}
          </button>
        );
      })}
    </div>
  );
}
