import { SegmentedControl, type SegmentedOption } from '../../ui/form/segmented';
import styles from './settings-choice.module.css';

interface SettingsChoiceProps<Value> {
  label: string;
  value: Value;
  options: readonly SegmentedOption<Value>[];
  onChange: (value: Value) => void;
}

/** A choice between a few values, with its label above. */
export function SettingsChoice<Value extends string | number>(props: SettingsChoiceProps<Value>) {
  return (
    <div className={styles.choice}>
      <b aria-hidden="true">{props.label}</b>
      <SegmentedControl {...props} />
    </div>
  );
}
