import { useEffect, useMemo, useState } from 'react';
import type { StudioCourseDoc, StudioTranslation } from '../../core/engine/studio/course-doc';
import { translationCoverage } from '../../core/engine/studio/translations';

/** Where texts are still missing. */
export interface Gaps {
  /** In the course's title, its description or the titles of its units. */
  card: boolean;
  /** Lessons as `unit/lesson`. */
  lessons: ReadonlySet<string>;
  left: number;
  pct: number;
}

export function findGaps(doc: StudioCourseDoc, translation: StudioTranslation): Gaps {
  const { done, total, pct, missing } = translationCoverage(doc, translation, { limit: Infinity });
  const lessons = missing.filter(({ lesson }) => lesson !== undefined);
  return {
    card:
      !translation.title.trim() ||
      !translation.description.trim() ||
      lessons.length < missing.length,
    lessons: new Set(lessons.map(({ unit, lesson }) => `${unit}/${lesson}`)),
    left: total - done,
    pct,
  };
}

/** Milliseconds without typing before the course is searched, which would slow typing down. */
const pause = 400;

export function useGaps(doc: StudioCourseDoc, translation: StudioTranslation) {
  const [settled, setSettled] = useState({ doc, translation });
  useEffect(() => {
    const timer = setTimeout(() => setSettled({ doc, translation }), pause);
    return () => clearTimeout(timer);
  }, [doc, translation]);
  const gaps = useMemo(() => findGaps(settled.doc, settled.translation), [settled]);
  return { settled, gaps };
}
