import { useMemo } from 'react';
import type { Course } from '../../content/dsl';
import { pickTheory } from '../../content/explain';
import { unitRange } from '../../core/engine/learn/course-tools';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { starPath } from '../../ui/art/star';
import { NextFrame } from '../../ui/next-frame';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { Unbroken } from '../theory/text-marks';
import { linkTerms } from '../theory/theory-paragraph';
import { GuideLesson } from './guide-lesson';
import styles from './unit-guide.module.css';

const bullet = starPath(8, 8, 8, 0.8);

interface UnitGuideProps {
  course: Course;
  /** Counted from 0. */
  index: number;
}

/** All that a unit teaches on one page, to read again or ahead. */
export function UnitGuide({ course, index }: UnitGuideProps) {
  const { t } = useI18n();
  const group = useAppStore((state) => state.profile?.ageGroup);
  const unit = course.units[index]!;
  const { from } = unitRange(course, index);
  const linked = useMemo(() => {
    const theory = unit.lessons.map((lesson) => pickTheory(lesson, group));
    const texts = theory.flatMap(({ main, more }) => [...main, ...more]);
    return linkTerms(texts, course.glossary);
  }, [unit, group]);
  const [first, ...others] = unit.lessons.map((lesson, i) => (
    <GuideLesson key={i} lesson={lesson} courseId={course.id} n={from + i} linked={linked} />
  ));
  return (
    <div className={page.page}>
      <ScreenHead
        kicker={`${t('learn.unit', { n: index + 1 })} · ${t('learn.guideTitle')}`}
        title={unit.title}
        back="/learn"
      />
      {unit.summary && (
        <section className={styles.points} data-theme="dark">
          <h2>{t('learn.keyPoints')}</h2>
          <ul>
            {unit.summary.map((point) => (
              <li key={point}>
                <svg viewBox="0 0 16 16" aria-hidden="true">
                  <path d={bullet} />
                </svg>
                <p>
                  <Unbroken text={point} />
                </p>
              </li>
            ))}
          </ul>
        </section>
      )}
      {first}
      <NextFrame>{others}</NextFrame>
    </div>
  );
}
