import { useLayoutEffect, useRef } from 'react';
import styles from './filter-chips.module.css';

type FilterRowProps = {
  label?: string;
  value: string;
  onChange: (id: string) => void;
  options: readonly { id: string; text: string }[];
};

export function FilterRow({ label, value, onChange, options }: FilterRowProps) {
  const row = useRef<HTMLDivElement>(null);
  // On phones the row scrolls sideways; the chosen chip must not hide beyond the edge.
  useLayoutEffect(() => {
    const box = row.current;
    const chip = box?.querySelector<HTMLElement>(`[data-id="${CSS.escape(value)}"]`);
    if (!box || !chip) return;
    box.scrollLeft = chip.offsetLeft - (box.clientWidth - chip.offsetWidth) / 2;
  }, [value]);

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset can't scroll its chips sideways
    <div className={styles.row} role="group" aria-label={label} ref={row}>
      {options.map(({ id, text }) => (
        <button
          key={id}
          type="button"
          className={styles.chip}
          data-id={id}
          aria-pressed={id === value}
          onClick={() => onChange(id)}
        >
          {text}
        </button>
      ))}
    </div>
  );
}
