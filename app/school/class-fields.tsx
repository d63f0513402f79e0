import type { ReactNode } from 'react';
import type { AgeGroup } from '../content/dsl';
import { useI18n } from '../core/text';
import { FormField } from '../ui/form/field';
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

/** What a class is made of, for the forms that create and change one. */
export function ClassFields({ values, onChange, children }: ClassFieldsProps) {
  const { t } = useI18n<'staff'>();
  return (
    <>
      <FormField label={t('teacher.className')} htmlFor="class-name">
        <input
          id="class-name"
          value={values.name}
          maxLength={80}
          autoComplete="off"
          placeholder={t('teacher.classNamePlaceholder')}
          data-autofocus
          onInput={(event) => onChange({ name: event.currentTarget.value })}
        />
      </FormField>
      <AgeGroupPicker value={values.ageGroup} onChange={(ageGroup) => onChange({ ageGroup })} />
      {children}
      <FormField label={t('teacher.note')} htmlFor="class-note">
        <input
          id="class-note"
          value={values.note}
          maxLength={200}
          autoComplete="off"
          placeholder={t('teacher.notePlaceholder')}
          onInput={(event) => onChange({ note: event.currentTarget.value })}
        />
      </FormField>
    </>
  );
}
