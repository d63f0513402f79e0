import { useI18n } from '../../core/text';
import page from '../../ui/page.module.css';
import styles from './course-units.module.css';

export function CourseUnits({ courseId }: { courseId: string }) {
  const { t, titles } = useI18n();
  return (
    <section className={page.section}>
      <h2>{t('catalog.units')}</h2>
      <ol className={styles.units}>
        {titles(courseId).map(([title, ...lessons], index) => (
          <li key={index} className={styles.unit}>
            <p>{t('learn.unit', { n: index + 1 })}</p>
            <h3>{title}</h3>
            <ol>
              {lessons.map((lesson, i) => (
                <li key={i}>{lesson}</li>
              ))}
            </ol>
          </li>
        ))}
      </ol>
    </section>
  );
}
