import type { ReactNode } from 'react';
import { courseCategories } from '../content/catalog-row';
import type { StudioCourseMeta } from '../core/engine/studio/course-card';
import { studioSizeLimits as limits, studioCategories } from '../core/engine/studio/course-doc';
import { useI18n } from '../core/text';
import { ChoiceChips } from '../ui/form/choice-chips';
import { FormField } from '../ui/form/field';
import { SegmentedControl } from '../ui/form/segmented';
import { TextField } from '../ui/form/text-field';

// Fields that the dialog for a new course and the form about a course have in common.

/** The list of what is missing leads to these fields. */
export const courseFieldIds = {
  title: 'course-title',
  description: 'course-description',
  price: 'course-price',
};

type Texts = Pick<StudioCourseMeta, 'title' | 'description'>;

interface TextFieldsProps extends Texts {
  onChange: (changed: Partial<Texts>) => void;
  /** The language of both texts. */
  lang: StudioCourseMeta['locale'];
  /** The title gets the focus. */
  autoFocus?: boolean;
  /** How many lines of the description are seen at once. */
  rows: number;
  /** Fields between the two. */
  children?: ReactNode;
}

export function TextFields(props: TextFieldsProps) {
  const { t } = useI18n<'studio'>();
  const { title, description, onChange, lang, autoFocus, rows, children } = props;
  return (
    <>
      <TextField
        id={courseFieldIds.title}
        label={t('studio.fTitle')}
        lang={lang}
        value={title}
        maxLength={limits.title}
        placeholder={t('studio.fTitleHint')}
        data-autofocus={autoFocus}
        onChange={(title) => onChange({ title })}
      />
      {children}
      <TextField
        id={courseFieldIds.description}
        label={t('studio.fDesc')}
        hint={t('studio.fDescHint', { n: limits.minDesc })}
        rows={rows}
        lang={lang}
        value={description}
        maxLength={limits.desc}
        onChange={(description) => onChange({ description })}
      />
    </>
  );
}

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
        .map(({ id, title }) => ({ value: id, label: L(title) }))}
      value={value}
      onChange={onChange}
    />
  );
}

type Visibility = StudioCourseMeta['visibility'];

interface VisibilityFieldProps {
  value: Visibility;
  onChange: (visibility: Visibility) => void;
  /** The author may publish for their school. */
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
