import { courseCategories } from '../content/catalog-row';
import type { StudioCourseMeta } from '../core/engine/studio/course-card';
import { studioCategories } from '../core/engine/studio/course-doc';
import { useI18n } from '../core/text';
import { ChoiceChips } from '../ui/form/choice-chips';
import { FormField } from '../ui/form/field';
import { SegmentedControl } from '../ui/form/segmented';

// Questions that a new course and the form about a course have in common.

type Category = StudioCourseMeta['category'];

export function CategoryField({
  value,
  onChange,
}: {
  value: Category;
  onChange: (category: Category) => void;
}) {
  const { t, L } = useI18n<'studio'>();
  return (
    <ChoiceChips
      label={t('studio.fCategory')}
      options={courseCategories
        .filter(({ id }) => studioCategories.includes(id))
        .map(({ id, title }) => ({ value: id, text: L(title) }))}
      chosen={value}
      onChoose={onChange}
    />
  );
}

type Visibility = StudioCourseMeta['visibility'];

interface VisibilityFieldProps {
  value: Visibility;
  onChange: (visibility: Visibility) => void;
  /** The author has a school. */
  canSchool: boolean;
}

export function VisibilityField({ value, onChange, canSchool }: VisibilityFieldProps) {
  const { t } = useI18n<'studio'>();
  return (
    <FormField
      label={t('studio.fWho')}
      hint={t(value === 'school' ? 'studio.whoSchoolHint' : 'studio.whoPublicHint')}
    >
      <SegmentedControl
        label={t('studio.fWho')}
        value={value}
        options={[
          { value: 'public', label: t('studio.whoPublic') },
          ...(canSchool || value === 'school'
            ? [{ value: 'school' as const, label: t('studio.whoSchool') }]
            : []),
        ]}
        onChange={onChange}
      />
    </FormField>
  );
}
