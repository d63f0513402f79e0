import { type KeyboardEvent, useState } from 'react';
import { lessonId } from '../../core/engine/learn/refs';
import { unitChestId } from '../../core/engine/progress/chests';
import type { CourseRecord } from '../../core/engine/progress/game-state';
import { useAppStore } from '../../core/store';
import { perfTier } from '../../ui/theme-motion';
import { ChestPlace } from './chest-place';
import { LessonPlace } from './lesson-place';
import { PathBand } from './path-band';
import { layOutUnit } from './path-layout';
import styles from './unit-path.module.css';

interface UnitPathProps {
  courseId: string;
  /** Counted from 0. */
  index: number;
  /** Number of the unit's first lesson. */
  first: number;
  /** Of the lessons. */
  titles: string[];
  record: CourseRecord | undefined;
  /** Number of the first lesson that isn't done. */
  next: number;
  isDone: (n: number) => boolean;
  /** Number of the lesson whose change to done is being animated. */
  finished: number | undefined;
  /** The done lesson whose card is open. */
  openLesson: number | undefined;
  onOpenLesson: (n: number | undefined) => void;
  /** How many places of the course are rendered so far, besides the lesson that comes next. */
  renderedPlaces: number;
}

export function UnitPath(props: UnitPathProps) {
  const { courseId, index, first, titles, record, next, isDone, finished } = props;
  const { openLesson, onOpenLesson, renderedPlaces } = props;
  const chests = useAppStore((state) => state.game.chests);
  const lessons = titles.map((title, i) => ({ n: first + i, title }));
  const unitDone = lessons.every(({ n }) => isDone(n));
  const { places, height } = layOutUnit(first, lessons.length, next, unitDone);
  // The band is filled up to the first node that is neither done nor current.
  const ahead = lessons.findIndex(({ n }) => !isDone(n) && n !== next);
  const reached = ahead >= 0 ? ahead : unitDone ? lessons.length + 1 : lessons.length;
  const isHere = finished !== undefined && lessons.some(({ n }) => n === finished);
  // As long as the previous unit's chest is closed, that chest is next, not a lesson of this unit.
  const chestWaits = index > 0 && !chests.includes(unitChestId(courseId, index - 1));
  const [chestWaited] = useState(chestWaits);

  const closeCard = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== 'Escape' || openLesson === undefined) return;
    // The card disappears with the focused button in it, so the lesson's star gets the focus.
    event.currentTarget.querySelector<HTMLElement>('[aria-expanded="true"]')?.focus();
    onOpenLesson(undefined);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: handles Escape for the buttons inside
    <div className={styles.path} style={{ height }} onKeyDown={closeCard}>
      <PathBand places={places} height={height} reached={reached} fills={isHere} />
      <ol>
        {lessons.map(
          ({ n, title }, i) =>
            (n < renderedPlaces || n === next) && (
              <LessonPlace
                key={n}
                place={places[i]!}
                courseId={courseId}
                n={n}
                title={title}
                state={isDone(n) ? 'done' : n === next ? 'current' : 'locked'}
                flawless={(record?.done[lessonId(courseId, n)]?.best ?? 0) >= 1}
                change={
                  finished === undefined
                    ? undefined
                    : n === finished
                      ? 'finished'
                      : n === next
                        ? 'next'
                        : undefined
                }
                mascotHops={isHere && perfTier() === 'high'}
                bubble={
                  n !== first ? 'shown' : chestWaits ? 'none' : chestWaited ? 'late' : 'shown'
                }
                open={openLesson === n}
                onToggle={() => onOpenLesson(openLesson === n ? undefined : n)}
              />
            ),
        )}
        {first + lessons.length < renderedPlaces && (
          <ChestPlace
            place={places.at(-1)!}
            id={unitChestId(courseId, index)}
            unitDone={unitDone}
            isAfterLesson={isHere}
          />
        )}
      </ol>
    </div>
  );
}
