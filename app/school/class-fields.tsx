import type { ReactNode } from 'react';
import type { AgeGroup } from '../content/dsl';
import { useI18n } from '../core/text';
import { TextField } from '../ui/form/text-field';
import { AgeGroupPicker } from './age-group-picker';

export interface ClassValues {
  name: string;
  ageGroup: AgeGroup;
  note: string;
}

interface ClassFieldsProps {
  values: ClassValues;
  onChange: (change: Partial<ClassValues>) => void;
  /** Fields that stand before the note. */
  children?: ReactNode;
}

/** The fields of the forms that create and change a class. */
export function ClassFields({ values, onChange, children }: ClassFieldsProps) {
  const { t } = useI18n<'staff'>();
  return (
    <>
      <TextField
        label={t('teacher.className')}
        value={values.name}
        maxLength={80}
        placeholder={t('teacher.classNamePlaceholder')}
        data-autofocus
        onChange={(name) => onChange({ name })}
      />
      <AgeGroupPicker value={values.ageGroup} onChange={(ageGroup) => onChange({ ageGroup })} />
      {children}
      <TextField
        label={t('teacher.note')}
        value={values.note}
        maxLength={200}
        placeholder={t('teacher.notePlaceholder')}
        onChange={(note) => onChange({ note })}
      />
    </>
  );
}
