import type { ReactNode } from 'react';
import { useI18n } from '../core/text';
import styles from './course-units.module.css';
import page from './page.module.css';

interface CourseUnitsProps {
  /** Each lesson is its title, as text or as a link. */
  units: { title: string | undefined; lessons: ReactNode[] }[];
}

export function CourseUnits({ units }: CourseUnitsProps) {
  const { t } = useI18n();
  return (
    <section className={page.section}>
      <h2>{t('catalog.units')}</h2>
      <ol className={styles.units}>
        {units.map(({ title, lessons }, index) => (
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
