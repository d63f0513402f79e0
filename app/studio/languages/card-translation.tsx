import type { StudioTranslation } from '../../core/engine/studio/course-doc';
import {
  studioSizeLimits as limits,
  type StudioCourseDoc,
} from '../../core/engine/studio/course-doc';
import { type Change, changeUnit } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import panel from '../panel.module.css';
import { TranslationField } from './translation-field';
import type { LangPair } from './translation-types';

interface CardTranslationProps {
  pair: LangPair;
  doc: StudioCourseDoc;
  title: string;
  description: string;
  translation: StudioTranslation;
  edit: (change: Change<StudioTranslation>) => void;
}

/** The texts by which learners choose the course, and the titles of its units. */
export function CardTranslation({
  pair,
  doc,
  title,
  description,
  translation,
  edit,
}: CardTranslationProps) {
  const { t } = useI18n<'studio'>();
  return (
    <section className={panel.panel}>
      <TranslationField
        {...pair}
        label={t('studio.fTitle')}
        orig={title}
        value={translation.title}
        max={limits.title}
        onChange={(text) => edit((before) => ({ ...before, title: text }))}
      />
      <TranslationField
        {...pair}
        label={t('studio.fDesc')}
        orig={description}
        value={translation.description}
        rows={5}
        max={limits.desc}
        onChange={(text) => edit((before) => ({ ...before, description: text }))}
      />
      <h3>{t('studio.tr.unitTitles')}</h3>
      {doc.units.map(
        (unit, u) =>
          unit.title.trim() && (
            <TranslationField
              key={u}
              {...pair}
              label={t('studio.unitPh', { n: u + 1 })}
              orig={unit.title}
              value={translation.doc.units[u]?.title ?? ''}
              max={limits.title}
              onChange={(text) =>
                edit((before) => ({
                  ...before,
                  doc: changeUnit(u, (own) => ({ ...own, title: text }))(before.doc),
                }))
              }
            />
          ),
      )}
    </section>
  );
}
