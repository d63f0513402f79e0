import { useI18n } from '../core/text';
import { SelectFrame } from '../ui/form/select-frame';

interface FilterSelectProps<Value extends string> {
  label: string;
  /** Empty: all. */
  value: Value | '';
  options: readonly { value: Value; label: string }[];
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
    <SelectFrame>
      <select
        aria-label={label}
        value={value}
        onChange={(event) => onChange(event.currentTarget.value as Value | '')}
      >
        <option value="">{`${label}: ${t('admin.all')}`}</option>
        {options.map((option) => (
          <option key={option.value} value={option.value}>
            {option.label}
          </option>
        ))}
      </select>
    </SelectFrame>
  );
}
