import { Trash2 } from 'lucide-react';
import { useId } from 'react';
import { studioSizeLimits as limits } from '../../core/engine/studio/course-doc';
import { changeAt, removeParagraph } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { IconButton } from '../../ui/button';
import { AddLink } from './add-link';
import type { LessonPartProps } from './lesson-part';
import { focusSoon, removeItem } from './list-focus';
import styles from './theory-editor.module.css';

const rowsFor = (text: string) => Math.min(8, Math.max(3, Math.ceil(text.length / 70)));

/** The paragraphs of a lesson. */
export function TheoryEditor({ lesson: { theory }, set }: LessonPartProps) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  return (
    <fieldset className={styles.theory} data-list>
      <legend>
        {t('studio.theory')} <small>{t('studio.theoryHint')}</small>
      </legend>
      {theory.map((paragraph, i) => (
        <div key={i} className={styles.paragraph}>
          <textarea
            id={`${id}-${i}`}
            rows={rowsFor(paragraph)}
            value={paragraph}
            maxLength={limits.theoryLen}
            placeholder={t('studio.paragraphPh')}
            aria-label={t('studio.paragraph', { n: i + 1 })}
            onInput={({ currentTarget: { value } }) =>
              set((lesson) => ({ ...lesson, theory: changeAt(lesson.theory, i, () => value) }))
            }
          />
          {theory.length > 1 && (
            <IconButton
              label={t('common.delete')}
              onClick={(event) =>
                removeItem(event.currentTarget, () => set(removeParagraph(i), removeParagraph(i)))
              }
            >
              <Trash2 size={18} aria-hidden="true" />
            </IconButton>
          )}
        </div>
      ))}
      {theory.length < limits.theory && (
        <AddLink
          text={t('studio.addParagraph')}
          onClick={() => {
            set((lesson) => ({ ...lesson, theory: [...lesson.theory, ''] }));
            focusSoon(`${id}-${theory.length}`);
          }}
        />
      )}
    </fieldset>
  );
}
