import { Check } from 'lucide-react';
import { useId } from 'react';
import { useI18n } from '../../core/text';
import { Chip } from '../../ui/chip';
import styles from './translation-field.module.css';
import type { LangPair } from './translation-types';

interface TranslationFieldProps extends LangPair {
  label: string;
  orig: string;
  value: string;
  onChange: (text: string) => void;
  /** The least number of lines; without it, the field has one. */
  rows?: number;
  max: number;
  /** An option that is a right answer. */
  mark?: boolean;
}

/** A text and, beside it, its translation. */
export function TranslationField({
  label,
  orig,
  value,
  onChange,
  rows,
  max,
  mark,
  ol,
  tl,
}: TranslationFieldProps) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  const field = {
    id,
    lang: tl,
    value,
    maxLength: max,
    placeholder: t('studio.tr.ph'),
    'aria-describedby': `${id}-original`,
    'data-todo': !value.trim(),
    onInput: (event: { currentTarget: { value: string } }) => onChange(event.currentTarget.value),
  };
  return (
    <div className={styles.field}>
      <div className={styles.label}>
        <label htmlFor={id}>{label}</label>
        {mark && (
          <Chip tone="ok" icon={<Check size={16} aria-hidden="true" />}>
            {t('studio.correct')}
          </Chip>
        )}
      </div>
      <p className={styles.original} id={`${id}-original`} lang={ol}>
        {orig}
      </p>
      {rows ? (
        <textarea {...field} rows={Math.max(rows, Math.min(10, Math.ceil(orig.length / 60)))} />
      ) : (
        <input {...field} autoComplete="off" />
      )}
    </div>
  );
}
