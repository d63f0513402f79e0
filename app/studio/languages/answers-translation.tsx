import { studioSizeLimits as limits, longestAnswer } from '../../core/engine/studio/course-doc';
import { changeAt } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { FieldList } from '../editor/field-list';
import styles from './translation-field.module.css';
import type { LangPair } from './translation-types';

interface AnswersTranslationProps {
  pair: LangPair;
  orig: readonly string[];
  value: readonly string[];
  onChange: (answers: string[]) => void;
}

/** The accepted answers in this language: there may be more or fewer than in the original. */
export function AnswersTranslation({ pair, orig, value, onChange }: AnswersTranslationProps) {
  const { t } = useI18n<'studio'>();
  const rows = value.length > 0 ? value : [''];
  const isMissing = !rows.some((answer) => answer.trim());
  return (
    <div className={styles.field}>
      <p className={styles.original} lang={pair.ol}>
        {orig.filter((answer) => answer.trim()).join(' · ')}
      </p>
      <FieldList
        label={t('studio.tr.answers')}
        hint={t('studio.tr.answersHint')}
        rows={rows}
        least={1}
        most={limits.answers}
        addText={t('studio.addAnswer')}
        onAdd={() => onChange([...rows, ''])}
        onRemove={(i) => onChange(rows.filter((_, at) => at !== i))}
      >
        {(answer, i, id) => (
          <input
            id={id}
            lang={pair.tl}
            autoComplete="off"
            maxLength={longestAnswer}
            aria-label={t('studio.answerN', { n: i + 1 })}
            value={answer}
            data-todo={isMissing}
            onInput={(event) => onChange(changeAt(rows, i, () => event.currentTarget.value))}
          />
        )}
      </FieldList>
    </div>
  );
}
