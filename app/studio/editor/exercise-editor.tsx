import { memo, useId } from 'react';
import {
  studioSizeLimits as limits,
  longestCode,
  type StudioExercise,
} from '../../core/engine/studio/course-doc';
import type { Change } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import { AddLink } from './add-link';
import { ExerciseAnswers } from './exercise-answers';
import styles from './exercise-editor.module.css';
import { focusSoon } from './list-focus';
import { MoveTools } from './move-tools';

interface ExerciseEditorProps {
  exercise: StudioExercise;
  onChange: (exercise: StudioExercise, mirrored?: Change<StudioExercise>) => void;
  /** The id of the question's field. */
  id: string;
  /** Counted from 1. */
  number: number;
  count: number;
  onDelete: () => void;
  onMove: (by: -1 | 1) => void;
}

function isSame(before: ExerciseEditorProps, after: ExerciseEditorProps): boolean {
  return (['exercise', 'number', 'count'] as const).every((key) => before[key] === after[key]);
}

/** Memoised: renders again only when the exercise or its place changes. */
export const ExerciseEditor = memo(function ExerciseEditor({
  exercise,
  onChange,
  id,
  number,
  count,
  onDelete,
  onMove,
}: ExerciseEditorProps) {
  const { t } = useI18n<'studio'>();
  const code = useId();
  const hasCode = exercise.type !== 'order' && exercise.type !== 'match';
  const set = (fields: Partial<StudioExercise>) =>
    onChange({ ...exercise, ...fields } as StudioExercise);

  return (
    <article className={styles.exercise} data-item>
      <Chip>
        {number}. {t(`studio.ex.${exercise.type}`)}
      </Chip>
      <div className={styles.tools}>
        <MoveTools
          isFirst={number === 1}
          isLast={number === count}
          onMove={onMove}
          onDelete={onDelete}
        />
      </div>
      <div className={styles.fields}>
        <textarea
          id={id}
          rows={2}
          value={exercise.prompt}
          maxLength={limits.prompt}
          placeholder={t('studio.promptPh')}
          aria-label={t('studio.prompt')}
          onInput={(event) => set({ prompt: event.currentTarget.value })}
        />
        {hasCode &&
          (exercise.code === undefined ? (
            <AddLink
              text={t('studio.addCode')}
              onClick={() => {
                set({ code: '' });
                focusSoon(code);
              }}
            />
          ) : (
            <textarea
              id={code}
              className={styles.code}
              rows={3}
              value={exercise.code}
              maxLength={longestCode}
              spellcheck={false}
              placeholder={t('studio.codePh')}
              aria-label={t('studio.code')}
              onInput={(event) => set({ code: event.currentTarget.value })}
            />
          ))}
        <ExerciseAnswers exercise={exercise} onChange={onChange} />
        <input
          value={exercise.explanation ?? ''}
          maxLength={limits.explanation}
          autoComplete="off"
          placeholder={t('studio.explanationPh')}
          aria-label={t('studio.explanation')}
          onInput={(event) => set({ explanation: event.currentTarget.value || undefined })}
        />
      </div>
    </article>
  );
}, isSame);
