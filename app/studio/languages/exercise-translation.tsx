import { memo, useId } from 'react';
import {
  studioSizeLimits as limits,
  type StudioExercise,
} from '../../core/engine/studio/course-doc';
import { type Change, setAt } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import panel from '../panel.module.css';
import { AnswersTranslation } from './answers-translation';
import styles from './exercise-translation.module.css';
import { TranslationField } from './translation-field';
import field from './translation-field.module.css';
import type { LangPair } from './translation-types';

interface ExerciseTranslationProps {
  pair: LangPair;
  /** Counted from 1. */
  number: number;
  orig: StudioExercise;
  /** The translated exercise, of the same type. */
  cur: StudioExercise;
  set: (change: Change<StudioExercise>) => void;
}

/** Memoised: typing elsewhere doesn't render it again. `set` is always new, but does the same. */
export const ExerciseTranslation = memo(function ExerciseTranslation({
  pair,
  number,
  orig,
  cur,
  set,
}: ExerciseTranslationProps) {
  const { t } = useI18n<'studio'>();
  return (
    <section className={panel.panel}>
      <div>
        <Chip>
          {number}. {t(`studio.ex.${orig.type}`)}
        </Chip>
      </div>
      {orig.prompt.trim() && (
        <TranslationField
          {...pair}
          label={t('studio.prompt')}
          orig={orig.prompt}
          value={cur.prompt}
          rows={2}
          max={limits.prompt}
          onChange={(prompt) => set((exercise) => ({ ...exercise, prompt }))}
        />
      )}
      {'code' in orig && orig.code && (
        <div className={styles.fact}>
          <p>{t('studio.tr.codeSame')}</p>
          <pre>{orig.code}</pre>
        </div>
      )}
      <ExerciseParts pair={pair} orig={orig} cur={cur} set={set} />
      {orig.explanation?.trim() && (
        <TranslationField
          {...pair}
          label={t('studio.explanation')}
          orig={orig.explanation}
          value={cur.explanation ?? ''}
          max={limits.explanation}
          onChange={(explanation) => set((exercise) => ({ ...exercise, explanation }))}
        />
      )}
    </section>
  );
}, isSame);

function isSame(before: ExerciseTranslationProps, after: ExerciseTranslationProps): boolean {
  return before.orig === after.orig && before.cur === after.cur;
}

/** The fields that depend on the exercise's type. */
function ExerciseParts({ pair, orig, cur, set }: Omit<ExerciseTranslationProps, 'number'>) {
  const { t } = useI18n<'studio'>();
  switch (orig.type) {
    case 'choice':
    case 'multi': {
      const right = orig.type === 'choice' ? [orig.answer] : orig.answers;
      const own = 'options' in cur ? cur.options : [];
      return orig.options.map((option, i) => (
        <TranslationField
          key={i}
          {...pair}
          label={t('studio.optionN', { n: i + 1 })}
          orig={option}
          value={own[i] ?? ''}
          max={limits.option}
          mark={right.includes(i)}
          onChange={(text) => set(setAt('options', i, text))}
        />
      ));
    }
    case 'tf':
      return (
        <p className={styles.fact}>
          {t('studio.tr.tfSame', { v: t(orig.truth ? 'studio.true' : 'studio.false') })}
        </p>
      );
    case 'order': {
      const own = cur.type === 'order' ? cur.items : [];
      return (
        <>
          <p className={styles.fact}>{t('studio.tr.orderSame')}</p>
          {orig.items.map((item, i) => (
            <TranslationField
              key={i}
              {...pair}
              label={t('studio.itemN', { n: i + 1 })}
              orig={item}
              value={own[i] ?? ''}
              max={limits.option}
              onChange={(text) => set(setAt('items', i, text))}
            />
          ))}
        </>
      );
    }
    case 'match': {
      const own = cur.type === 'match' ? cur.pairs : [];
      return orig.pairs.map((sides, i) => (
        <PairTranslation
          key={i}
          pair={pair}
          number={i + 1}
          orig={sides}
          value={own[i] ?? ['', '']}
          onChange={(translated) => set(setAt('pairs', i, translated))}
        />
      ));
    }
    case 'input':
      return (
        <AnswersTranslation
          pair={pair}
          orig={orig.answers}
          value={cur.type === 'input' ? cur.answers : []}
          onChange={(answers) =>
            set((exercise) => (exercise.type === 'input' ? { ...exercise, answers } : exercise))
          }
        />
      );
    default:
      return null;
  }
}

interface PairTranslationProps {
  pair: LangPair;
  number: number;
  orig: [string, string];
  value: [string, string];
  onChange: (sides: [string, string]) => void;
}

function PairTranslation({ pair, number, orig, value, onChange }: PairTranslationProps) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  const side = (at: 0 | 1, name: string) => (
    <input
      lang={pair.tl}
      autoComplete="off"
      maxLength={limits.option}
      aria-label={name}
      placeholder={name}
      value={value[at]}
      data-todo={!value[at].trim()}
      onInput={({ currentTarget: { value: text } }) =>
        onChange(at === 0 ? [text, value[1]] : [value[0], text])
      }
    />
  );
  return (
    <fieldset className={field.field} aria-labelledby={id}>
      <p className={field.label} id={id}>
        {t('studio.tr.pairN', { n: number })}
      </p>
      <p className={field.original} lang={pair.ol}>
        {orig[0]} ↔ {orig[1]}
      </p>
      <div className={styles.sides}>
        {side(0, t('studio.left'))}
        <span aria-hidden="true">↔</span>
        {side(1, t('studio.right'))}
      </div>
    </fieldset>
  );
}
