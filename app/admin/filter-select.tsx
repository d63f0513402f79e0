import { ChevronDown } from 'lucide-react';
import { useI18n } from '../core/text';
import styles from './filter-select.module.css';

interface FilterSelectProps<Value extends string> {
  label: string;
  /** Empty: all. */
  value: Value | '';
  options: readonly { value: Value; text: string }[];
  onChange: (value: Value | '') => void;
}

export function FilterSelect<Value extends string>({
  label,
  value,
  options,
  onChange,
}: FilterSelectProps<Value>) {
  const { t } = useI18n<'staff'>();
  return (
    <span className={styles.filter}>
      <select
        aria-label={label}
        value={value}
        onChange={(event) => onChange(event.currentTarget.value as Value | '')}
      >
        <option value="">{`${label}: ${t('admin.all')}`}</option>
        {options.map((option) => (
          <option key={option.value} value={option.value}>
            {option.text}
          </option>
        ))}
      </select>
      <ChevronDown size={18} aria-hidden="true" />
    </span>
  );
}
