import type { ReactNode } from 'react';
import { sfx } from '../sounds';
import { ChoiceRow, choiceRole } from '../tabs';
import styles from './segmented.module.css';

export interface SegmentedOption<Value> {
  value: Value;
  label: ReactNode;
  /** The label's language, where it isn't the page's. */
  lang?: string;
}

type SegmentedControlProps<Value> = {
  value: Value;
  options: readonly SegmentedOption<Value>[];
  onChange: (value: Value) => void;
  label: string;
  /** The id of the element that the choice changes. With it the options are tabs, see tabs.tsx. */
  panel?: string;
};

export function SegmentedControl<Value extends string | number>({
  value,
  options,
  onChange,
  label,
  panel,
}: SegmentedControlProps<Value>) {
  return (
    <ChoiceRow className={styles.group} label={label} panel={panel}>
      {options.map((option) => (
        <button
          key={option.value}
          type="button"
          className={styles.option}
          lang={option.lang}
          {...choiceRole(panel, option.value, option.value === value)}
          onClick={() => {
            sfx.tap();
            onChange(option.value);
          }}
        >
          {option.label}
        </button>
      ))}
    </ChoiceRow>
  );
}
