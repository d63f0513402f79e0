import { Plus } from 'lucide-react';
import { useId, useState } from 'react';
import { randomId } from '../../core/device/ids';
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
import { AddLink } from './add-link';
import { ExerciseEditor } from './exercise-editor';
import styles from './exercise-list.module.css';
import { type LessonPartProps, questionId } from './lesson-part';
import { focusSoon, showSoon } from './list-focus';

const inPlace =
  (at: number, change: Change<StudioExercise>): Change<StudioLesson> =>
  (lesson) => ({ ...lesson, exercises: changeAt(lesson.exercises, at, change) });

export function ExerciseList({ lesson: { exercises }, set }: LessonPartProps) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  const [chooser, setChooser] = useState<'head' | 'end' | null>(null);
  const mayAdd = exercises.length < limits.exercises;
  const both = (change: Change<StudioLesson>) => set(change, change);
  const toggle = (place: 'head' | 'end') => setChooser(chooser === place ? null : place);
  const types = (place: 'head' | 'end') => (
    <div id={`${id}-${place}`} className={styles.types} hidden={chooser !== place}>
      {studioExerciseTypes.map((type) => (
        <button
          key={type}
          type="button"
          className={chips.chip}
          onClick={() => {
            set((lesson) => ({
              ...lesson,
              exercises: [...lesson.exercises, { ...blankExercise(type), key: randomId() }],
            }));
            setChooser(null);
            focusSoon(questionId(exercises.length));
          }}
        >
          {t(`studio.ex.${type}`)}
        </button>
      ))}
    </div>
  );

  return (
    <section className={styles.exercises} data-list aria-labelledby={id}>
      <header>
        <h2 id={id}>{t('studio.exercises')}</h2>
        <span>
          {exercises.length}/{limits.exercises}
        </span>
        {mayAdd && (
          <Button
            size="sm"
            data-add
            icon={<Plus size={18} aria-hidden="true" />}
            aria-expanded={chooser === 'head'}
            aria-controls={`${id}-head`}
            onClick={() => toggle('head')}
          >
            {t('studio.addExercise')}
          </Button>
        )}
      </header>
      {types('head')}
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
      {/* A second button: after an exercise is written, the one at the top is far away. */}
      {mayAdd && exercises.length > 0 && (
        <>
          <AddLink
            text={t('studio.addExercise')}
            aria-expanded={chooser === 'end'}
            aria-controls={`${id}-end`}
            onClick={() => {
              toggle('end');
              showSoon(`${id}-end`);
            }}
          />
          {types('end')}
        </>
      )}
    </section>
  );
}
