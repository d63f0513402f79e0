import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { CatalogEntry } from '../../content/catalog-row';
import type { AgeGroup } from '../../content/dsl';
import { outlineOf } from '../../core/catalog/outlines';
import type { UiLocale } from '../../core/engine/account/profile';
import { offeredCourses } from '../../core/engine/learn/current-course';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { countText } from '../../ui/format';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import styles from './course-choice.module.css';
import { FirstCourse } from './first-course';

const shownAtFirst = 8;

/** The courses that visitors see first; prepare-next.ts loads them in advance. */
export const visitorsOrder = [
  'english',
  'python',
  'web',
  'logic',
  'security',
  'kids',
  'chinese',
  'uzbek',
  'russian',
  'excel',
  'finance',
  'marketing',
];

/** The courses for beginners, those in `order` first. Of a language only the first level. */
export function firstCourses(
  locale: UiLocale,
  ageGroup: AgeGroup | null | undefined,
  order: readonly string[],
): CatalogEntry[] {
  const place = ({ id }: CatalogEntry) => (order.includes(id) ? order.indexOf(id) : order.length);
  return offeredCourses(locale, ageGroup)
    .filter(({ level }) => !level || level.cefr === 'A1')
    .sort((a, b) => place(a) - place(b));
}

interface CourseChoiceProps {
  courses: CatalogEntry[];
  onPick: (courseId: string) => void;
}

export function CourseChoice({ courses, onPick }: CourseChoiceProps) {
  const { t, L, locale } = useI18n();
  const [showsAll, setShowsAll] = useState(false);
  const shown = showsAll ? courses : courses.slice(0, shownAtFirst);
  const list = useRef<HTMLUListElement>(null);

  if (courses.length === 1) return <FirstCourse course={courses[0]!} onPick={onPick} />;

  const showAll = () => {
    flushSync(() => setShowsAll(true));
    // The button that had the focus is gone.
    list.current?.querySelectorAll('button')[shownAtFirst]?.focus();
  };

  return (
    <div className={styles.choice}>
      <ul ref={list}>
        {shown.map(({ id, icon, color, title }) => (
          <li key={id}>
            <button type="button" onClick={() => onPick(id)}>
              <IconTile icon={icon} color={color} />
              <b>{withSoftHyphens(L(title))}</b>
              <small>{countText(locale, outlineOf(id)?.lessonCount ?? 0, 'lesson')}</small>
            </button>
          </li>
        ))}
      </ul>
      {shown.length < courses.length && (
        <Button variant="ghost" block onClick={showAll}>
          {t('onb.showAll', { n: courses.length })}
        </Button>
      )}
    </div>
  );
}
