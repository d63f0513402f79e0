import type { AgeGroup } from '../content/dsl';
import { ageGroups } from '../core/engine/account/age';
import { useI18n } from '../core/text';
import { ageGroupLabel, ageGroupRanges } from '../ui/age-group';
import { ChoiceChips } from '../ui/form/choice-chips';

interface AgeGroupPickerProps {
  value: AgeGroup;
  onChange: (group: AgeGroup) => void;
}

export function AgeGroupPicker({ value, onChange }: AgeGroupPickerProps) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <ChoiceChips
      label={t('teacher.ageGroup')}
      hint={t('teacher.ageGroupHint')}
      options={ageGroups.map((group) => ({
        value: group,
        label: `${ageGroupLabel(group, locale)} · ${ageGroupRanges[group]}`,
      }))}
      value={value}
      onChange={onChange}
    />
  );
}
