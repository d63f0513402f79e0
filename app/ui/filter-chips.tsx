import { useLayoutEffect, useRef } from 'react';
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
  // On phones the row scrolls sideways; the chosen chip must not hide beyond the edge.
  useLayoutEffect(() => {
    const box = row.current;
    const chip = box?.querySelector<HTMLElement>(`[data-id="${CSS.escape(value)}"]`);
    if (!box || !chip) return;
    box.scrollLeft = chip.offsetLeft - (box.clientWidth - chip.offsetWidth) / 2;
  }, [value]);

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
