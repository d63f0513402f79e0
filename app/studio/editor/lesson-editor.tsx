import { codeLanguages, studioSizeLimits as limits } from '../../core/engine/studio/course-doc';
import type { StudioIssue } from '../../core/engine/studio/issues';
import { useI18n } from '../../core/text';
import { FormField } from '../../ui/form/field';
import { SelectFrame } from '../../ui/form/select-frame';
import panel from '../panel.module.css';
import { ExerciseList } from './exercise-list';
import { FoldedPart } from './folded-part';
import styles from './lesson-editor.module.css';
import { LessonIssues } from './lesson-issues';
import { type LessonPartProps, lessonTitleId } from './lesson-part';
import { TheoryEditor } from './theory-editor';
import { VideoPicker, type VideoPickerProps } from './video-picker';

interface LessonEditorProps
  extends LessonPartProps,
    Pick<VideoPickerProps, 'courseId' | 'limits' | 'media' | 'setMedia'> {
  /** The lesson's issues, without those about a translation. */
  issues: readonly StudioIssue[];
}

export function LessonEditor({ lesson, set, issues, ...videos }: LessonEditorProps) {
  const { t } = useI18n<'studio'>();
  return (
    <div className={styles.editor}>
      <LessonIssues lesson={lesson} issues={issues} />
      <div className={panel.panel}>
        <FormField label={t('studio.lessonTitle')} htmlFor={lessonTitleId}>
          <input
            id={lessonTitleId}
            value={lesson.title}
            maxLength={limits.title}
            autoComplete="off"
            placeholder={t('studio.lessonTitlePh')}
            onInput={({ currentTarget: { value } }) =>
              set((current) => ({ ...current, title: value }))
            }
          />
        </FormField>
        <TheoryEditor lesson={lesson} set={set} />
        <ExampleEditor lesson={lesson} set={set} />
        <VideoPicker
          {...videos}
          video={lesson.video}
          onChange={(video) => set((current) => ({ ...current, video }))}
        />
      </div>
      <ExerciseList lesson={lesson} set={set} />
    </div>
  );
}

function ExampleEditor({ lesson, set }: LessonPartProps) {
  const { t } = useI18n<'studio'>();
  return (
    <FoldedPart title={t('studio.example')} startsOpen={Boolean(lesson.example)}>
      <textarea
        className={styles.code}
        rows={5}
        value={lesson.example ?? ''}
        maxLength={limits.example}
        spellcheck={false}
        placeholder={t('studio.examplePh')}
        aria-label={t('studio.example')}
        onInput={({ currentTarget: { value } }) =>
          set((current) => ({
            ...current,
            example: value || undefined,
            exampleLang: value ? current.exampleLang : undefined,
          }))
        }
      />
      <SelectFrame>
        <select
          aria-label={t('studio.exampleLang')}
          value={lesson.exampleLang ?? 'text'}
          onChange={(event) => {
            const lang = codeLanguages.find((known) => known === event.currentTarget.value);
            set((current) => ({ ...current, exampleLang: lang }));
          }}
        >
          {codeLanguages.map((lang) => (
            <option key={lang}>{lang}</option>
          ))}
        </select>
      </SelectFrame>
    </FoldedPart>
  );
}
