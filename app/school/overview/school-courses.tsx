import { Award } from 'lucide-react';
import { catalogEntry } from '../../core/catalog/catalog';
import { courseTitleOf } from '../../core/course-title';
import type { SchoolOverview } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { countText } from '../../ui/format';
import page from '../../ui/page.module.css';
import styles from './school-courses.module.css';

const mostCourses = 6;

export function SchoolCourses({ courses }: Pick<SchoolOverview, 'courses'>) {
  const { t, L, locale } = useI18n<'staff'>();
  return (
    <section className={page.section}>
      <h2>{t('teacher.popularCourses')}</h2>
      {courses.length === 0 ? (
        <p>{t('teacher.noActivity')}</p>
      ) : (
        <ul className={page.card}>
          {courses.slice(0, mostCourses).map(({ id, title, learners, completed }) => {
            const { icon = 'book-open', color = '#888888' } = catalogEntry(id) ?? {};
            return (
              <li key={id} className={styles.course}>
                <IconTile icon={icon} color={color} size="sm" />
                <span className={styles.text}>
                  <b>{L(courseTitleOf(id, title))}</b>
                  <small>{countText(locale, learners, 'learner')}</small>
                </span>
                <span className={styles.done}>
                  <Award size={18} role="img" aria-label={t('teacher.courseDone')} />
                  <b>{completed}</b>
                </span>
              </li>
            );
          })}
        </ul>
      )}
    </section>
  );
}
