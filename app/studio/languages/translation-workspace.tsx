import { ArrowLeft, ArrowRight, Eye } from 'lucide-react';
import { useMemo, useRef, useState } from 'react';
import type { StudioTranslation } from '../../core/engine/studio/course-doc';
import { alignedTo, changeLesson, placeOf } from '../../core/engine/studio/edits';
import { nextUntranslatedLesson } from '../../core/engine/studio/translations';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { ProgressBar } from '../../ui/progress-bar';
import { CardTranslation } from './card-translation';
import { LessonTranslation } from './lesson-translation';
import { findGaps, type Gaps, useGaps } from './translation-gaps';
import { TranslationTree } from './translation-tree';
import type { Lang, Place, TranslationsProps } from './translation-types';
import styles from './translation-workspace.module.css';

interface TranslationWorkspaceProps extends TranslationsProps {
  lang: Lang;
  translation: StudioTranslation;
  close: () => void;
}

/** Each text of the course beside its translation, and a button that leads to missing ones. */
export function TranslationWorkspace(props: TranslationWorkspaceProps) {
  const { t } = useI18n<'studio'>();
  const { doc, main, lang, translation, edit, preview, startsAt, video, close } = props;
  const { settled, gaps } = useGaps(doc, translation);
  const lessonAt = (at: Place) => (at === 'card' ? undefined : doc.units[at.u]?.lessons[at.l]);
  /** The lesson that is open, wherever another device moves it. Without one it is the card. */
  const [chosen, choose] = useState(() =>
    lessonAt(startsAt?.translation === lang ? startsAt.place : firstGap(doc, gaps)),
  );
  const place = useMemo(
    () => (chosen && placeOf(chosen, doc, props.keys)) ?? 'card',
    [chosen, doc, props.keys],
  );
  const setPlace = (next: Place) => choose(lessonAt(next));
  const texts = useRef<HTMLDivElement>(null);
  const aligned = useMemo(() => alignedTo(doc, translation.doc), [doc, translation.doc]);

  const lesson = place === 'card' ? undefined : doc.units[place.u]?.lessons[place.l];
  const own = place === 'card' ? undefined : aligned.units[place.u]?.lessons[place.l];
  const pair = { ol: main, tl: lang };
  const { left, pct } = gaps;

  const goOn = () => {
    const found = findGaps(doc, translation);
    const current = place === 'card' ? undefined : place;
    const next = nextUntranslatedLesson(doc, found.lessons, current) ?? (found.card && 'card');
    if (next) setPlace(next);
    // Waits until the texts of the next place are rendered.
    setTimeout(() => texts.current?.querySelector<HTMLElement>('[data-todo="true"]')?.focus());
  };
  const next = (variant: 'primary' | 'secondary') =>
    left > 0 && (
      <Button
        size="sm"
        variant={variant}
        icon={<ArrowRight size={20} aria-hidden="true" />}
        onClick={goOn}
      >
        {t('studio.tr.next')}
      </Button>
    );

  return (
    <div className={styles.workspace}>
      <header className={styles.head}>
        <IconButton label={t('common.back')} onClick={close}>
          <ArrowLeft size={24} aria-hidden="true" />
        </IconButton>
        <h2>{t('studio.tr.heading', { l: t(`langs.name_${lang}`) })}</h2>
        <ProgressBar value={pct} max={100} thin color={left === 0 ? 'gold' : 'turq'} />
        <p>
          <b>{pct}%</b> · {left > 0 ? t('studio.tr.left', { n: left }) : t('studio.tr.allDone')}
        </p>
        <IconButton
          label={`${t('studio.preview')}: ${t(`langs.name_${lang}`)}`}
          onClick={() => preview(place === 'card' ? { u: 0, l: 0 } : place, lang)}
        >
          <Eye size={24} aria-hidden="true" />
        </IconButton>
        {next('primary')}
      </header>
      <div className={styles.columns}>
        <TranslationTree {...settled} gaps={gaps} place={place} open={setPlace} />
        <div className={styles.texts} ref={texts}>
          <div className={styles.captions}>
            <span>
              {t('studio.tr.original')} · {t(`langs.name_${main}`)}
            </span>
            <span>
              {t('studio.tr.translation')} · {t(`langs.name_${lang}`)}
            </span>
          </div>
          {place !== 'card' && lesson && own ? (
            <LessonTranslation
              key={`${place.u}/${place.l}`}
              pair={pair}
              orig={lesson}
              cur={own}
              set={(change) =>
                edit(lang, (before) => ({
                  ...before,
                  doc: changeLesson(place, change)(before.doc),
                }))
              }
              video={video}
            />
          ) : (
            <CardTranslation {...props} pair={pair} edit={(change) => edit(lang, change)} />
          )}
          <div>{next('secondary')}</div>
        </div>
      </div>
    </div>
  );
}

function firstGap(doc: TranslationsProps['doc'], { card, lessons }: Gaps): Place {
  return (!card && nextUntranslatedLesson(doc, lessons)) || 'card';
}
