import { School, TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import { studioPathFor } from '../../core/engine/account/profile';
import type { StudioCourseCard } from '../../core/engine/studio/course-card';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { LangChip } from '../../ui/course-languages';
import { EmptyState } from '../../ui/empty-state';
import { countText, formatMoney } from '../../ui/format';
import { StatusChip } from '../../ui/status-chip';
import { CourseTile, CourseTiles } from '../course-tile';
import styles from './course-grid.module.css';

interface CourseGridProps {
  courses: StudioCourseCard[];
  /** Shows the author of each course. */
  withAuthors?: boolean;
  /** The button that creates a first course. */
  action?: ReactNode;
}

export function CourseGrid({ courses, withAuthors, action }: CourseGridProps) {
  const { t } = useI18n<'studio'>();
  if (courses.length === 0) {
    return (
      <EmptyState
        hero="bitbek"
        title={t('studio.empty')}
        text={t('studio.emptyText')}
        action={action}
      />
    );
  }
  return (
    <CourseTiles>
      {courses.map((course) => (
        <OwnCourse key={course.id} course={course} withAuthor={withAuthors} />
      ))}
    </CourseTiles>
  );
}

interface OwnCourseProps {
  course: StudioCourseCard;
  withAuthor: boolean | undefined;
}

function OwnCourse({ course, withAuthor }: OwnCourseProps) {
  const { t, locale } = useI18n<'studio'>();
  const root = useAppStore((state) => studioPathFor(state.profile?.role));
  const { id, title, description, icon, color, price, sales = 0, authorName } = course;
  const lessons = countText(locale, course.draftLessons || course.lessonCount, 'lesson');
  return (
    <CourseTile
      href={`#${root}/${id}`}
      icon={icon}
      color={color}
      title={title || t('studio.untitled')}
      note={[lessons, withAuthor && authorName].filter(Boolean).join(' · ')}
      text={description || t('studio.noDesc')}
      facts={
        <>
          <StatusChip c={course} />
          <span>{price > 0 ? formatMoney(price, locale) : t('common.free')}</span>
          <LangChip langs={course.langs ?? [course.locale]} always />
          {course.visibility === 'school' && (
            <span>
              <School size={17} aria-hidden="true" />
              {t('market.schoolOnly')}
            </span>
          )}
          {sales > 0 && <span>{t('studio.sold', { n: sales })}</span>}
        </>
      }
    >
      {course.state === 'rejected' && course.reviewNote && (
        <p className={styles.reason}>
          <TriangleAlert size={16} aria-hidden="true" />
          {course.reviewNote}
        </p>
      )}
    </CourseTile>
  );
}
