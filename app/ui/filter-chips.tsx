import { useRef } from 'react';
import { useChosenInView } from './chosen-in-view';
import styles from './filter-chips.module.css';
import { ChoiceRow, choiceRole } from './tabs';

type FilterRowProps<Value> = {
  label?: string;
  value: Value;
  onChange: (value: Value) => void;
  /** An option with `isOn` is a separate on/off switch in the same row, not part of the choice. */
  options: readonly { value: Value; label: string; isOn?: boolean }[];
  /** The id of the element that the choice changes. With it the chips are tabs, see tabs.tsx. */
  panel?: string;
};

export function FilterRow<Value extends string>({
  label,
  value,
  onChange,
  options,
  panel,
}: FilterRowProps<Value>) {
  const row = useRef<HTMLDivElement>(null);
  useChosenInView(row, value);

  return (
    <ChoiceRow className={styles.row} label={label} panel={panel} box={row}>
      {options.map((option) => (
        <button
          key={option.value}
          type="button"
          className={styles.chip}
          data-id={option.value}
          {...choiceRole(panel, option.value, option.isOn ?? option.value === value)}
          onClick={() => onChange(option.value)}
        >
          {option.label}
        </button>
      ))}
    </ChoiceRow>
  );
}
