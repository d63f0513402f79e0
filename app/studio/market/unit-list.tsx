import { Circle, CircleCheck, Video } from 'lucide-react';
import type { Course } from '../../content/dsl';
import { type FlatLesson, flattenLessons } from '../../core/engine/learn/refs';
import { isLessonDone } from '../../core/engine/progress/course-progress';
import type { CourseRecord } from '../../core/engine/progress/game-state';
import type { StudioMeta } from '../../core/engine/studio/course-card';
import type { PlayedLesson } from '../../core/engine/studio/course-doc';
import { useAuthorsOutlines } from '../../core/selectors';
import { useI18n } from '../../core/text';
import { CourseUnits } from '../../ui/course-units';
import styles from './unit-list.module.css';

interface UnitListProps {
  id: string;
  meta: StudioMeta;
  /** Loaded after `meta`; until then the lessons have no names. */
  course: Course | undefined;
  record: CourseRecord | undefined;
}

/** Every lesson can be opened, in any order. */
export function UnitList({ id, meta, course, record }: UnitListProps) {
  const { t } = useI18n();
  const outlines = useAuthorsOutlines();
  if (!course) {
    const waiting = (
      <span className={styles.lesson}>
        <Circle size={22} aria-hidden="true" />
        <span>…</span>
      </span>
    );
    const units = meta.units.map(({ title, lessons }) => ({
      title,
      lessons: Array.from({ length: lessons }, () => waiting),
    }));
    return <CourseUnits units={units} />;
  }
  const row = ({ n, lesson }: FlatLesson) => {
    const { title, video }: PlayedLesson = lesson;
    const isDone = isLessonDone(id, record, n, outlines);
    const Sign = isDone ? CircleCheck : Circle;
    return (
      <a
        className={styles.lesson}
        href={`#/lesson/${id}/${n}`}
        data-done={isDone || undefined}
        aria-description={isDone ? t('profile.courseDone') : undefined}
      >
        <Sign size={22} aria-hidden="true" />
        <span>{title}</span>
        {video && <Video size={20} aria-hidden="true" />}
      </a>
    );
  };
  const rows = flattenLessons(course).map(row);
  const units = course.units.map(({ title, lessons }) => ({
    title,
    lessons: rows.splice(0, lessons.length),
  }));
  return <CourseUnits units={units} />;
}
