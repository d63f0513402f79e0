import { SegmentedControl, type SegmentedOption } from '../../ui/form/segmented';
import styles from './settings-choice.module.css';

interface SettingsChoiceProps<Value> {
  label: string;
  value: Value;
  options: readonly SegmentedOption<Value>[];
  onChange: (value: Value) => void;
}

/** One of a few values, below the name of what is chosen. */
export function SettingsChoice<Value extends string | number>(props: SettingsChoiceProps<Value>) {
  return (
    <div className={styles.choice}>
      <b aria-hidden="true">{props.label}</b>
      <SegmentedControl {...props} />
    </div>
  );
}
