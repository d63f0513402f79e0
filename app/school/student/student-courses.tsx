import { Check, GraduationCap } from 'lucide-react';
import { catalogEntry } from '../../core/catalog/catalog';
import { courseTitleOf } from '../../core/course-title';
import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { Chip } from '../../ui/chip';
import page from '../../ui/page.module.css';
import { ProgressBar } from '../../ui/progress-bar';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import styles from './student-courses.module.css';

export function StudentCourses({ courses }: Pick<StudentDetail, 'courses'>) {
  const { t } = useI18n<'staff'>();
  return (
    <section className={page.section}>
      <h2>{t('teacher.progress')}</h2>
      {courses.length === 0 ? (
        <p className={styles.none}>{t('teacher.noProgress')}</p>
      ) : (
        <ul className={styles.courses}>
          {courses.map((course) => (
            <Course key={course.id} {...course} />
          ))}
        </ul>
      )}
    </section>
  );
}

function Course(course: StudentDetail['courses'][number]) {
  const { id, done, total, complete, exam } = course;
  const { t, L } = useI18n<'staff'>();
  const { icon = 'book-open', color = '#888888' } = catalogEntry(id) ?? {};
  const title = L(courseTitleOf(id, course.title));
  return (
    <li className={styles.course}>
      <IconTile icon={icon} color={color} size="sm" />
      <b>{withSoftHyphens(title)}</b>
      {complete ? (
        <span className={styles.done}>
          <Check size={18} strokeWidth={2.4} aria-hidden="true" />
          {t('teacher.courseDone')}
        </span>
      ) : (
        <span>{`${done}/${total}`}</span>
      )}
      <div className={styles.bar}>
        <ProgressBar thin value={complete ? 1 : done} max={complete ? 1 : total} label={title} />
        {exam !== null && (
          <Chip icon={<GraduationCap size={16} aria-hidden="true" />}>
            {Math.round(exam * 100)}%
          </Chip>
        )}
      </div>
    </li>
  );
}
