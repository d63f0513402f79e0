import {
  longestAnswer,
  type StudioExercise,
  studioSizeLimits,
} from '../../core/engine/studio/course-doc';
import {
  type Change,
  changeAt,
  markOption,
  removeAt,
  removeOption,
  swapAt,
} from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { SegmentedControl } from '../../ui/form/segmented';
import styles from './exercise-editor.module.css';
import { FieldList } from './field-list';
import { MoveButtons } from './move-tools';
import { OptionsEditor } from './options-editor';

interface AnswersProps<Exercise = StudioExercise> {
  exercise: Exercise;
  /** If a part is moved or removed, `mirrored` does the same in the translations. */
  onChange: (exercise: StudioExercise, mirrored?: Change<StudioExercise>) => void;
}

type Of<Type extends StudioExercise['type']> = AnswersProps<
  Extract<StudioExercise, { type: Type }>
>;

/** The fields that depend on the exercise's type. */
export function ExerciseAnswers({ exercise, onChange }: AnswersProps) {
  switch (exercise.type) {
    case 'choice':
    case 'multi':
      return <Options exercise={exercise} onChange={onChange} />;
    case 'tf':
      return <Truth exercise={exercise} onChange={onChange} />;
    case 'input':
      return <TypedAnswers exercise={exercise} onChange={onChange} />;
    case 'order':
      return <OrderItems exercise={exercise} onChange={onChange} />;
    case 'match':
      return <Pairs exercise={exercise} onChange={onChange} />;
  }
}

function Options({ exercise, onChange }: Of<'choice' | 'multi'>) {
  const { t } = useI18n<'studio'>();
  const single = exercise.type === 'choice';
  return (
    <OptionsEditor
      single={single}
      label={t(single ? 'studio.optionsOne' : 'studio.optionsMany')}
      options={exercise.options}
      isRight={(i) => (single ? i === exercise.answer : exercise.answers.includes(i))}
      onMark={(i) => onChange(markOption(exercise, i))}
      onChange={(options) => onChange({ ...exercise, options })}
      onRemove={(i) => onChange(removeOption(exercise, i), removeAt('options', i))}
    />
  );
}

function Truth({ exercise, onChange }: Of<'tf'>) {
  const { t } = useI18n<'studio'>();
  return (
    <div className={styles.truth}>
      <p>{t('studio.truth')}</p>
      <SegmentedControl
        label={t('studio.truth')}
        value={String(exercise.truth)}
        onChange={(value) => onChange({ ...exercise, truth: value === 'true' })}
        options={[
          { value: 'true', label: t('studio.true') },
          { value: 'false', label: t('studio.false') },
        ]}
      />
    </div>
  );
}

function TypedAnswers({ exercise, onChange }: Of<'input'>) {
  const { t } = useI18n<'studio'>();
  const { answers } = exercise;
  const set = (next: string[]) => onChange({ ...exercise, answers: next });
  return (
    <FieldList
      label={t('studio.accepted')}
      rows={answers}
      least={1}
      most={studioSizeLimits.answers}
      addText={t('studio.addAnswer')}
      hint={t('studio.inputHint')}
      onAdd={() => set([...answers, ''])}
      onRemove={(i) => set(answers.filter((_, at) => at !== i))}
    >
      {(answer, i, id) => (
        <input
          id={id}
          value={answer}
          maxLength={longestAnswer}
          autoComplete="off"
          aria-label={t('studio.answerN', { n: i + 1 })}
          onInput={({ currentTarget: { value } }) => set(changeAt(answers, i, () => value))}
        />
      )}
    </FieldList>
  );
}

function OrderItems({ exercise, onChange }: Of<'order'>) {
  const { t } = useI18n<'studio'>();
  const { items } = exercise;
  const set = (next: string[]) => onChange({ ...exercise, items: next });
  const both = (change: Change<StudioExercise>) => onChange(change(exercise), change);
  return (
    <FieldList
      label={t('studio.orderItems')}
      rows={items}
      least={2}
      most={studioSizeLimits.items}
      addText={t('studio.addItem')}
      hint={t('studio.orderHint')}
      onAdd={() => set([...items, ''])}
      onRemove={(i) => both(removeAt('items', i))}
    >
      {(item, i, id) => (
        <>
          <span className={styles.place}>{i + 1}</span>
          <input
            id={id}
            value={item}
            maxLength={studioSizeLimits.option}
            autoComplete="off"
            aria-label={t('studio.itemN', { n: i + 1 })}
            onInput={({ currentTarget: { value } }) => set(changeAt(items, i, () => value))}
          />
          <MoveButtons
            isFirst={i === 0}
            isLast={i === items.length - 1}
            onMove={(by) => both(swapAt('items', i, i + by))}
          />
        </>
      )}
    </FieldList>
  );
}

function Pairs({ exercise, onChange }: Of<'match'>) {
  const { t } = useI18n<'studio'>();
  const { pairs } = exercise;
  const set = (next: [string, string][]) => onChange({ ...exercise, pairs: next });
  return (
    <FieldList
      label={t('studio.pairs')}
      rows={pairs}
      least={2}
      most={studioSizeLimits.pairs}
      addText={t('studio.addPair')}
      onAdd={() => set([...pairs, ['', '']])}
      onRemove={(i) => {
        const remove = removeAt('pairs', i);
        onChange(remove(exercise), remove);
      }}
    >
      {([left, right], i, id) => (
        <div className={styles.pair}>
          <PairSide
            id={id}
            name={t('studio.left')}
            value={left}
            onChange={(text) => set(changeAt(pairs, i, () => [text, right]))}
          />
          <span aria-hidden="true">↔</span>
          <PairSide
            name={t('studio.right')}
            value={right}
            onChange={(text) => set(changeAt(pairs, i, () => [left, text]))}
          />
        </div>
      )}
    </FieldList>
  );
}

interface PairSideProps {
  id?: string;
  name: string;
  value: string;
  onChange: (text: string) => void;
}

function PairSide({ id, name, value, onChange }: PairSideProps) {
  return (
    <input
      id={id}
      value={value}
      maxLength={studioSizeLimits.option}
      autoComplete="off"
      placeholder={name}
      aria-label={name}
      onInput={(event) => onChange(event.currentTarget.value)}
    />
  );
}
