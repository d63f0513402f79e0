import { Check, ChevronDown, TriangleAlert } from 'lucide-react';
import { memo, useId, useState } from 'react';
import type { StudioCourseDoc, StudioTranslation } from '../../core/engine/studio/course-doc';
import { nonBlankOr } from '../../core/engine/studio/course-doc';
import { alignedTo } from '../../core/engine/studio/edits';
import { useI18n } from '../../core/text';
import tree from '../editor/structure-tree.module.css';
import type { Gaps } from './translation-gaps';
import styles from './translation-tree.module.css';
import type { Place } from './translation-types';

interface TranslationTreeProps {
  doc: StudioCourseDoc;
  translation: StudioTranslation;
  gaps: Gaps;
  place: Place;
  open: (place: Place) => void;
}

/**
 * The course's structure with translated titles. On phones it unfolds above the texts. Memoised:
 * renders again only once nobody types.
 */
export const TranslationTree = memo(function TranslationTree({
  doc,
  translation,
  gaps,
  place,
  open,
}: TranslationTreeProps) {
  const { t } = useI18n<'studio'>();
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  const choose = (chosen: Place) => {
    open(chosen);
    setOpen(false);
  };
  const aligned = alignedTo(doc, translation.doc);
  const lessonTitle = (u: number, l: number) =>
    nonBlankOr(aligned.units[u]?.lessons[l]?.title, doc.units[u]?.lessons[l]?.title);
  return (
    <nav className={tree.structure} aria-label={t('studio.structure')}>
      <button
        type="button"
        className={tree.opener}
        aria-expanded={isOpen}
        aria-controls={id}
        onClick={() => setOpen(!isOpen)}
      >
        <span>
          <small>{t('studio.structure')}</small>
          <b>
            {place === 'card'
              ? t('studio.tr.card')
              : `${place.u + 1}.${place.l + 1} ${lessonTitle(place.u, place.l) || t('studio.untitled')}`}
          </b>
        </span>
        <ChevronDown size={24} aria-hidden="true" />
      </button>
      <div id={id} className={tree.tree} data-open={isOpen}>
        <PlaceRow
          name={t('studio.tr.card')}
          isSelected={place === 'card'}
          isMissing={gaps.card}
          onOpen={() => choose('card')}
        />
        {doc.units.map(({ title, lessons }, u) => (
          <section key={u}>
            <h3 className={styles.unit}>
              {u + 1}.{' '}
              {nonBlankOr(aligned.units[u]?.title, title) || t('studio.unitPh', { n: u + 1 })}
            </h3>
            {lessons.map((_, l) => (
              <PlaceRow
                key={l}
                number={`${u + 1}.${l + 1}`}
                name={lessonTitle(u, l)}
                isSelected={place !== 'card' && place.u === u && place.l === l}
                isMissing={gaps.lessons.has(`${u}/${l}`)}
                onOpen={() => choose({ u, l })}
              />
            ))}
          </section>
        ))}
      </div>
    </nav>
  );
});

interface PlaceRowProps {
  number?: string;
  name: string;
  isSelected: boolean;
  isMissing: boolean;
  onOpen: () => void;
}

function PlaceRow({ number, name, isSelected, isMissing, onOpen }: PlaceRowProps) {
  const { t } = useI18n<'studio'>();
  return (
    <div className={tree.lesson} data-selected={isSelected}>
      <button type="button" aria-current={isSelected} onClick={onOpen}>
        {number && <small>{number}</small>}
        {name ? <span>{name}</span> : <i>{t('studio.untitled')}</i>}
        {isMissing ? (
          <TriangleAlert size={18} role="img" aria-label="!" data-wrong />
        ) : (
          <Check size={18} className={styles.done} aria-hidden="true" />
        )}
      </button>
    </div>
  );
}
