import { studioSizeLimits as limits, type StudioLesson } from '../../core/engine/studio/course-doc';
import { type Change, changeAt } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import { FoldedPart } from '../editor/folded-part';
import panel from '../panel.module.css';
import { ExerciseTranslation } from './exercise-translation';
import styles from './lesson-translation.module.css';
import { TranslationField } from './translation-field';
import type { LangPair, TranslationsProps } from './translation-types';

interface LessonTranslationProps {
  pair: LangPair;
  orig: StudioLesson;
  /** The translated lesson, in the shape of the original. */
  cur: StudioLesson;
  set: (change: Change<StudioLesson>) => void;
  video: TranslationsProps['video'];
}

export function LessonTranslation({ pair, orig, cur, set, video }: LessonTranslationProps) {
  const { t } = useI18n<'studio'>();
  return (
    <>
      <section className={panel.panel}>
        <TranslationField
          {...pair}
          label={t('studio.lessonTitle')}
          orig={orig.title}
          value={cur.title}
          max={limits.title}
          onChange={(title) => set((lesson) => ({ ...lesson, title }))}
        />
        {orig.theory.map(
          (paragraph, i) =>
            paragraph.trim() && (
              <TranslationField
                key={i}
                {...pair}
                label={t('studio.paragraph', { n: i + 1 })}
                orig={paragraph}
                value={cur.theory[i] ?? ''}
                rows={3}
                max={limits.theoryLen}
                onChange={(text) =>
                  set((lesson) => ({ ...lesson, theory: changeAt(lesson.theory, i, () => text) }))
                }
              />
            ),
        )}
        {orig.example && (
          <FoldedPart title={t('studio.tr.ownExample')} startsOpen={Boolean(cur.example)}>
            <div className={styles.example}>
              <pre lang={pair.ol}>{orig.example}</pre>
              <textarea
                lang={pair.tl}
                rows={5}
                maxLength={limits.example}
                aria-label={t('studio.tr.ownExample')}
                placeholder={t('studio.tr.examplePh')}
                value={cur.example ?? ''}
                onInput={(event) => {
                  const example = event.currentTarget.value;
                  set(({ example: _, ...lesson }) => (example ? { ...lesson, example } : lesson));
                }}
              />
            </div>
          </FoldedPart>
        )}
        <FoldedPart title={t('studio.tr.ownVideo')} startsOpen={Boolean(cur.video)}>
          <p className={styles.note}>
            {t(orig.video ? 'studio.tr.videoOrig' : 'studio.tr.videoNone')}
          </p>
          {video(cur.video, (chosen) =>
            set(({ video: _, ...lesson }) => (chosen ? { ...lesson, video: chosen } : lesson)),
          )}
        </FoldedPart>
      </section>
      {orig.exercises.length > 0 && <h3>{t('studio.exercises')}</h3>}
      {orig.exercises.map((exercise, i) => {
        const own = cur.exercises[i];
        return (
          own && (
            <ExerciseTranslation
              key={i}
              pair={pair}
              number={i + 1}
              orig={exercise}
              cur={own}
              set={(change) =>
                set((lesson) => ({ ...lesson, exercises: changeAt(lesson.exercises, i, change) }))
              }
            />
          )
        );
      })}
    </>
  );
}
