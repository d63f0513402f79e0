import type { ReactNode } from 'react';
import { sfx } from '../sounds';
import styles from './segmented.module.css';

export interface SegmentedOption<Value> {
  value: Value;
  label: ReactNode;
  /** Of the label, where it isn't the page's. */
  lang?: string;
}

type SegmentedControlProps<Value> = {
  value: Value;
  options: readonly SegmentedOption<Value>[];
  onChange: (value: Value) => void;
  label: string;
};

export function SegmentedControl<Value extends string | number>({
  value,
  options,
  onChange,
  label,
}: SegmentedControlProps<Value>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need a visible legend
    <div className={styles.group} role="group" aria-label={label}>
      {options.map((option) => (
        <button
          key={option.value}
          type="button"
          className={styles.option}
          lang={option.lang}
          aria-pressed={option.value === value}
          onClick={() => {
            sfx.tap();
            onChange(option.value);
          }}
        >
          {option.label}
        </button>
      ))}
    </div>
  );
}
