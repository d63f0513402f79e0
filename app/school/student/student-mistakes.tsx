import { courseTitleOf } from '../../core/course-title';
import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import styles from './student-mistakes.module.css';

/** The courses in which the pupil has mistakes to review. */
export function StudentMistakes({ weak }: Pick<StudentDetail, 'weak'>) {
  const { t, p, L } = useI18n<'staff'>();
  return (
    <section className={styles.card}>
      <h2>{t('teacher.weakTopics')}</h2>
      {weak.length === 0 ? (
        <p>{t('teacher.noWeak')}</p>
      ) : (
        <ul>
          {weak.map(({ course, title, count }) => (
            <li key={course}>
              <span>{L(courseTitleOf(course, title))}</span>
              <span>
                <b>{count}</b> {p('mistake', count)}
              </span>
            </li>
          ))}
        </ul>
      )}
    </section>
  );
}
