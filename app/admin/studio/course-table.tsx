import { courseCategories } from '../../content/catalog-row';
import type { StudioCourseCard } from '../../core/engine/studio/course-card';
import { useI18n } from '../../core/text';
import card from '../../ui/card-table.module.css';
import { Chip } from '../../ui/chip';
import { formatDate, formatNumber } from '../../ui/format';
import { StatusChip } from '../../ui/status-chip';
import styles from './course-table.module.css';
import { priceText } from './price-text';

interface CourseTableProps {
  courses: readonly StudioCourseCard[];
  onOpen: (course: StudioCourseCard) => void;
}

export function CourseTable({ courses, onOpen }: CourseTableProps) {
  const { t, L, locale } = useI18n<'staff' | 'studio'>();
  const subject = ({ category, draftLessons, lessonCount }: StudioCourseCard) => {
    const known = courseCategories.find(({ id }) => id === category);
    return `${known ? L(known.title) : category} · ${draftLessons || lessonCount} ${t('studio.lessonsShort')}`;
  };
  return (
    <table className={styles.table} aria-label={t('admin.studio')}>
      <thead>
        <tr>
          <th>{t('astudio.colCourse')}</th>
          <th data-cell="author">{t('astudio.colAuthor')}</th>
          <th data-cell="price">{t('astudio.colPrice')}</th>
          <th data-cell="state">{t('astudio.colState')}</th>
          <th data-cell="sent">{t('astudio.colSent')}</th>
          <th data-cell="sales">{t('astudio.colSales')}</th>
        </tr>
      </thead>
      <tbody>
        {courses.map((course) => (
          <tr key={course.id}>
            <th scope="row">
              <button type="button" className={card.open} onClick={() => onOpen(course)}>
                {course.title || t('studio.untitled')}
              </button>
              <small>{subject(course)}</small>
            </th>
            <td data-cell="author">
              {course.authorName || '—'}
              {course.schoolName && <small>{course.schoolName}</small>}
            </td>
            <td data-cell="price">
              {course.visibility === 'school' ? (
                <Chip>{t('astudio.onlySchool')}</Chip>
              ) : (
                priceText(course.price, locale)
              )}
            </td>
            <td data-cell="state">
              <StatusChip c={course} />
            </td>
            <td data-cell="sent">
              {course.submittedAt
                ? formatDate(course.submittedAt, locale, { day: 'numeric', month: 'short' })
                : '—'}
            </td>
            <td data-cell="sales">{formatNumber(course.buyers ?? 0, locale)}</td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}
