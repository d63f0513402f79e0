import { useId } from 'react';
import { studioSizeLimits } from '../../core/engine/studio/course-doc';
import { changeAt } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { FieldList } from './field-list';
import styles from './options-editor.module.css';

interface OptionsEditorProps {
  label: string;
  options: readonly string[];
  isRight: (index: number) => boolean;
  /** Exactly one option is right. */
  single?: boolean;
  onMark: (index: number) => void;
  onChange: (options: string[]) => void;
  onRemove: (index: number) => void;
}

/** The options of a question, with marks for the right ones. */
export function OptionsEditor({
  label,
  options,
  isRight,
  single,
  onMark,
  onChange,
  onRemove,
}: OptionsEditorProps) {
  const { t } = useI18n<'studio'>();
  const group = useId();
  return (
    <FieldList
      label={label}
      rows={options}
      least={2}
      most={studioSizeLimits.options}
      addText={t('studio.addOption')}
      hint={t(single ? 'studio.markOne' : 'studio.markMany')}
      onAdd={() => onChange([...options, ''])}
      onRemove={onRemove}
    >
      {(option, i, id) => (
        <>
          <label className={styles.mark} title={t('studio.correct')}>
            <input
              type={single ? 'radio' : 'checkbox'}
              name={group}
              checked={isRight(i)}
              aria-label={t('studio.correct')}
              onChange={() => onMark(i)}
            />
          </label>
          <input
            id={id}
            className={styles.option}
            value={option}
            maxLength={studioSizeLimits.option}
            autoComplete="off"
            aria-label={t('studio.optionN', { n: i + 1 })}
            data-right={isRight(i)}
            onInput={({ currentTarget: { value } }) => onChange(changeAt(options, i, () => value))}
          />
        </>
      )}
    </FieldList>
  );
}
