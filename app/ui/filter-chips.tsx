import { useRef } from 'react';
import { useChosenInView } from './chosen-in-view';
import styles from './filter-chips.module.css';
import { ChoiceRow, choiceRole } from './tabs';

type FilterRowProps = {
  label?: string;
  value: string;
  onChange: (id: string) => void;
  /** With `isOn`, a switch of its own that stands beside the choice. */
  options: readonly { id: string; text: string; isOn?: boolean }[];
  /** The id of what the choice swaps: then the chips are its tabs. */
  panel?: string;
};

export function FilterRow({ label, value, onChange, options, panel }: FilterRowProps) {
  const row = useRef<HTMLDivElement>(null);
  useChosenInView(row, value);

  return (
    <ChoiceRow className={styles.row} label={label} panel={panel} box={row}>
      {options.map(({ id, text, isOn = id === value }) => (
        <button
          key={id}
          type="button"
          className={styles.chip}
          data-id={id}
          {...choiceRole(panel, id, isOn)}
          onClick={() => onChange(id)}
        >
          {text}
        </button>
      ))}
    </ChoiceRow>
  );
}
