import { Plus } from 'lucide-react';
import { useId, useState } from 'react';
import {
  blankExercise,
  studioSizeLimits as limits,
  type StudioExercise,
  type StudioLesson,
  studioExerciseTypes,
} from '../../core/engine/studio/course-doc';
import {
  type Change,
  changeAt,
  removeExercise,
  swapExercises,
} from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import chips from '../../ui/filter-chips.module.css';
import { ExerciseEditor } from './exercise-editor';
import styles from './exercise-list.module.css';
import { type LessonPart, questionId } from './lesson-part';
import { focusSoon } from './list-focus';

const inPlace =
  (at: number, change: Change<StudioExercise>): Change<StudioLesson> =>
  (lesson) => ({ ...lesson, exercises: changeAt(lesson.exercises, at, change) });

export function ExerciseList({ lesson: { exercises }, set }: LessonPart) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  const [isChoosing, setChoosing] = useState(false);
  const both = (change: Change<StudioLesson>) => set(change, change);

  return (
    <section className={styles.exercises} data-list aria-labelledby={id}>
      <header>
        <h2 id={id}>{t('studio.exercises')}</h2>
        <span>
          {exercises.length}/{limits.exercises}
        </span>
        {exercises.length < limits.exercises && (
          <Button
            size="sm"
            data-add
            icon={<Plus size={18} aria-hidden="true" />}
            aria-expanded={isChoosing}
            aria-controls={`${id}-types`}
            onClick={() => setChoosing(!isChoosing)}
          >
            {t('studio.addExercise')}
          </Button>
        )}
      </header>
      <div id={`${id}-types`} className={styles.types} hidden={!isChoosing}>
        {studioExerciseTypes.map((type) => (
          <button
            key={type}
            type="button"
            className={chips.chip}
            onClick={() => {
              set((lesson) => ({
                ...lesson,
                exercises: [...lesson.exercises, blankExercise(type)],
              }));
              setChoosing(false);
              focusSoon(questionId(exercises.length));
            }}
          >
            {t(`studio.ex.${type}`)}
          </button>
        ))}
      </div>
      {exercises.length === 0 && <p>{t('studio.noExercises', { n: limits.minExercises })}</p>}
      {exercises.map((exercise, i) => (
        <ExerciseEditor
          key={i}
          id={questionId(i)}
          exercise={exercise}
          number={i + 1}
          count={exercises.length}
          onChange={(changed, mirrored) =>
            set(
              inPlace(i, () => changed),
              mirrored && inPlace(i, mirrored),
            )
          }
          onDelete={() => both(removeExercise(i))}
          onMove={(by) => both(swapExercises(i, i + by))}
        />
      ))}
    </section>
  );
}
