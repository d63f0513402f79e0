import styles from './toggle-chips.module.css';

interface ToggleChipsProps<Id extends string> {
  label: string;
  options: readonly { id: Id; text: string }[];
  chosen: readonly Id[];
  onChange: (chosen: Id[]) => void;
}

/** Any number of them; the latest choice stands last. */
export function ToggleChips<Id extends string>({
  label,
  options,
  chosen,
  onChange,
}: ToggleChipsProps<Id>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need a visible legend
    <div className={styles.chips} role="group" aria-label={label}>
      {options.map(({ id, text }) => {
        const isChosen = chosen.includes(id);
        return (
          <button
            key={id}
            type="button"
            aria-pressed={isChosen}
            onClick={() =>
              onChange(isChosen ? chosen.filter((other) => other !== id) : [...chosen, id])
            }
          >
            {text}
          </button>
        );
      })}
    </div>
  );
}
