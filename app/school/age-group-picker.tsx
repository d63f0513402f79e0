import type { AgeGroup } from '../content/dsl';
import { ageGroupRanges, ageGroups } from '../core/engine/account/age';
import { useI18n } from '../core/text';
import { ageGroupLabel } from '../ui/age-group';
import styles from './age-group-picker.module.css';

interface AgeGroupPickerProps {
  value: AgeGroup;
  onChange: (group: AgeGroup) => void;
}

export function AgeGroupPicker({ value, onChange }: AgeGroupPickerProps) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <fieldset className={styles.picker} aria-describedby="age-group-hint">
      <legend>{t('teacher.ageGroup')}</legend>
      {ageGroups.map((group) => (
        <label key={group}>
          <input
            type="radio"
            name="age-group"
            checked={group === value}
            onChange={() => onChange(group)}
          />
          <span>
            {ageGroupLabel(group, locale)} · {ageGroupRanges[group]}
          </span>
        </label>
      ))}
      <p id="age-group-hint">{t('teacher.ageGroupHint')}</p>
    </fieldset>
  );
}
