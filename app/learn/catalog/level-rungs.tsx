import { Check } from 'lucide-react';
import type { CatalogEntry } from '../../content/catalog-row';
import { courseProgress } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import styles from './level-rungs.module.css';

interface LevelRungsProps {
  courses: readonly CatalogEntry[];
  /** Id of the level to go on with. */
  next?: string;
  /** Id of the level that the page shows. */
  current?: string;
}

/** The levels of a language; each leads to its page. */
export function LevelRungs({ courses, next, current }: LevelRungsProps) {
  const { t, L } = useI18n();
  const records = useAppStore((state) => state.game.courses);
  const isLong = courses.some(({ level }) => level!.label.length > 2);
  return (
    <div className={styles.room}>
      <ol className={styles.rungs} data-long={isLong || undefined}>
        {courses.map(({ id, title, level }) => {
          const name = L(title);
          const isDone = courseProgress(id, records[id]).complete;
          const label = (
            <>
              {isDone && <Check size={16} strokeWidth={2.8} aria-hidden="true" />}
              {level!.label}
            </>
          );
          return (
            <li key={id}>
              {id === current ? (
                <span className={styles.rung} title={name} aria-current="page">
                  {label}
                </span>
              ) : (
                <a
                  className={styles.rung}
                  href={`#/course/${id}`}
                  title={name}
                  // For voice control, the name must contain the visible label.
                  aria-label={name.includes(level!.label) ? name : `${level!.label}: ${name}`}
                  aria-description={isDone ? t('profile.courseDone') : undefined}
                  data-state={isDone ? 'done' : id === next ? 'next' : undefined}
                >
                  {label}
                </a>
              )}
            </li>
          );
        })}
      </ol>
    </div>
  );
}
