import { courseCatalog } from '../core/catalog/catalog';
import { useI18n } from '../core/text';
import { FormField } from '../ui/form/field';
import { ToggleChips } from '../ui/toggle-chips';

interface CourseChipsProps {
  /** Empty: every course. */
  courses: readonly string[];
  onChange: (courses: string[]) => void;
}

export function CourseChips({ courses, onChange }: CourseChipsProps) {
  const { t, L } = useI18n<'staff'>();
  return (
    <FormField label={t('admin.offerCourses')} hint={t('admin.offerCoursesHint')}>
      <ToggleChips
        label={t('admin.offerCourses')}
        options={courseCatalog
          .filter(({ status }) => status !== 'soon')
          .map(({ id, title }) => ({ value: id, label: L(title) }))}
        value={courses}
        onChange={onChange}
      />
    </FormField>
  );
}
