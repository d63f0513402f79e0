import { Check } from 'lucide-react';
import type { CodeLang } from '../../content/dsl';
import type { StudioExercise } from '../../core/engine/studio/course-doc';
import { useI18n } from '../../core/text';
import { CodeBlock } from '../../learn/theory/code-block';
import { InlineMarkup } from '../../learn/theory/text-marks';
import { Chip } from '../../ui/chip';
import styles from './exercise-text.module.css';

interface ExerciseTextProps {
  exercise: StudioExercise;
  codeLang?: CodeLang;
}

/** An exercise as text, with its right answers marked. */
export function ExerciseText({ exercise, codeLang }: ExerciseTextProps) {
  const { t } = useI18n<'studio'>();
  const { type, prompt, explanation } = exercise;
  return (
    <li className={styles.exercise}>
      <Chip>{t(`studio.ex.${type}`)}</Chip>
      <p className={styles.prompt}>
        <InlineMarkup text={prompt} />
      </p>
      {'code' in exercise && exercise.code && <CodeBlock code={exercise.code} lang={codeLang} />}
      <ul className={styles.answers}>
        {answersOf(exercise, t).map(({ text, isRight }, i) => (
          <li key={i} data-right={isRight}>
            {isRight && <Check size={18} role="img" aria-label={t('studio.correct')} />}
            <span>{text}</span>
          </li>
        ))}
      </ul>
      {explanation && (
        <p className={styles.explanation}>
          <InlineMarkup text={explanation} />
        </p>
      )}
    </li>
  );
}

interface Answer {
  text: string;
  isRight?: boolean;
}

function answersOf(
  exercise: StudioExercise,
  t: ReturnType<typeof useI18n<'studio'>>['t'],
): Answer[] {
  switch (exercise.type) {
    case 'choice':
      return exercise.options.map((text, i) => ({ text, isRight: i === exercise.answer }));
    case 'multi':
      return exercise.options.map((text, i) => ({ text, isRight: exercise.answers.includes(i) }));
    case 'tf':
      return [{ text: t(exercise.truth ? 'studio.true' : 'studio.false'), isRight: true }];
    case 'input':
      return exercise.answers.map((text) => ({ text, isRight: true }));
    case 'order':
      return exercise.items.map((text, i) => ({ text: `${i + 1}. ${text}` }));
    case 'match':
      return exercise.pairs.map((pair) => ({ text: pair.join(' — ') }));
  }
}
