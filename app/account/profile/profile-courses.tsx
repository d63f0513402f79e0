import { useMemo } from 'react';
import { startedCourses } from '../../core/engine/progress/figures';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { accentColorVars, IconTile } from '../../ui/art/icons';
import page from '../../ui/page.module.css';
import { ProgressBar } from '../../ui/progress-bar';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import styles from './profile-courses.module.css';

export function ProfileCourses() {
  const { t, L } = useI18n();
  const records = useAppStore((state) => state.game.courses);
  const courses = useMemo(() => startedCourses(records), [records]);
  if (courses.length === 0) return null;
  return (
    <section className={page.section}>
      <header className={page.head}>
        <h2>{t('profile.myCourses')}</h2>
        <a href="#/courses">{t('catalog.all')}</a>
      </header>
      <ul className={page.card}>
        {courses.map(({ entry: { id, icon, color, title }, progress }) => (
          <li key={id} style={accentColorVars(color)}>
            <a href={`#/course/${id}`} className={styles.course}>
              <IconTile icon={icon} color={color} size="sm" />
              <b>{withSoftHyphens(L(title))}</b>
              <small data-done={progress.complete || undefined}>
                {progress.complete ? t('profile.courseDone') : `${progress.done}/${progress.total}`}
              </small>
              <ProgressBar
                value={progress.done}
                max={progress.total}
                color={progress.complete ? 'turq' : 'course'}
                label={L(title)}
                thin
              />
            </a>
          </li>
        ))}
      </ul>
    </section>
  );
}
