import { useEffect, useRef } from 'react';
import type { Course } from '../../content/dsl';
import { call } from '../../core/api/call';
import { outlineOf } from '../../core/catalog/outlines';
import { courseTitleOf } from '../../core/course-title';
import { lessonAt } from '../../core/engine/learn/course-tools';
import { parseRef } from '../../core/engine/learn/refs';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { InlineMarkup } from '../../learn/theory/text-marks';
import { PageWait, usePageData } from '../../ui/page-data';
import { Panel } from '../panel';
import styles from './missed-exercises.module.css';

interface MissedExercisesProps {
  course: string;
  /** The title of an author's course; built-in courses have theirs in the catalogue. */
  title: string | undefined;
}

/** The exercises of a course that are answered wrong most often. */
export function MissedExercises({ course: id, title }: MissedExercisesProps) {
  const { t, L, locale } = useI18n<'staff'>();
  const panel = useRef<HTMLDivElement>(null);
  const { data, ...fetching } = usePageData(`missed ${id} ${locale}`, async () => {
    const { hardest = [] } = await call('GET /api/admin/content', { query: { course: id } });
    // Authors' courses aren't loaded here: their exercises are shown by `ref` alone.
    const isBuiltIn = outlineOf(id) !== undefined;
    const course =
      hardest.length > 0 && isBuiltIn ? await useAppStore.getState().loadCourse(id) : undefined;
    return hardest.map(({ ref, wrong }) => ({ ref, wrong, ...placeOf(ref, course) }));
  });

  // The panel stands below a table that may be longer than the window.
  useEffect(() => panel.current!.scrollIntoView({ block: 'nearest' }), [data]);

  return (
    <div ref={panel} className={styles.panel}>
      <Panel title={`${t('admin.hardest')}: ${L(courseTitleOf(id, title))}`}>
        {!data && <PageWait {...fetching} />}
        {data?.length === 0 && <p className={styles.none}>{t('admin.noMistakes')}</p>}
        <ul className={styles.list}>
          {data?.map(({ ref, wrong, prompt, lesson }) => (
            <li key={ref}>
              <b>{wrong}</b>
              <span>
                <InlineMarkup text={prompt} />
                <small>
                  {lesson && `${lesson}\u00a0· `}
                  <code>{ref}</code>
                </small>
              </span>
            </li>
          ))}
        </ul>
      </Panel>
    </div>
  );
}

/** Shows the `ref` alone if the course has lost the lesson or the exercise since. */
function placeOf(ref: string, course: Course | undefined) {
  const { n, i } = parseRef(ref);
  const lesson = course && lessonAt(course, n)?.lesson;
  return {
    prompt: lesson?.exercises[i]?.prompt ?? ref,
    lesson: lesson && `${n + 1}. ${lesson.title}`,
  };
}
