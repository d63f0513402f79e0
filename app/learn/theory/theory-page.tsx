import { useMemo } from 'react';
import type { GlossaryTerm } from '../../content/dsl';
import { pickTheory } from '../../content/explain';
import type { PlayedLesson } from '../../core/engine/studio/course-doc';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { courseSpeechLang } from '../speech/speech-voices';
import { CodeBlock } from './code-block';
import { LessonVideo } from './lesson-video';
import styles from './theory-page.module.css';
import { linkTerms, TheoryParagraph } from './theory-paragraph';
import { VocabularyList } from './vocabulary-list';

interface TheoryPageProps {
  lesson: PlayedLesson;
  courseId: string;
  glossary?: readonly GlossaryTerm[];
}

export function TheoryPage({ lesson, courseId, glossary }: TheoryPageProps) {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const group = useAppStore((state) => state.profile?.ageGroup);
  const { main: written, more } = pickTheory(lesson, group);
  // Authors' lessons can have empty paragraphs, and paragraphs that end with an empty line.
  const main = written.map((text) => text.trim()).filter(Boolean);
  const linked = useMemo(() => linkTerms([...main, ...more], glossary), [lesson, group]);
  const hasTerms = [...linked.values()].flat().some(({ term }) => term);
  const paragraphs = (texts: string[]) =>
    texts.map((text, i) => <TheoryParagraph key={i} pieces={linked.get(text)} />);

  return (
    <article className={styles.theory}>
      <div className={styles.guide}>
        <Hero id={hero} outfit={outfit} size={72} label="" />
        <p>{t(hasTerms ? 'lesson.termHint' : 'lesson.readHint')}</p>
      </div>
      <header>
        <p className={styles.kind}>{t('lesson.theory')}</p>
        <h2>{lesson.title}</h2>
      </header>
      {lesson.video && <LessonVideo video={lesson.video} title={lesson.title} />}
      {paragraphs(main)}
      {more.length > 0 && (
        <section className={styles.section}>
          <h3>{t('lesson.deeper')}</h3>
          {paragraphs(more)}
        </section>
      )}
      {lesson.example && (
        <section className={styles.section}>
          <h3>{t('lesson.example')}</h3>
          {courseSpeechLang(courseId) ? (
            <VocabularyList code={lesson.example} courseId={courseId} />
          ) : (
            <CodeBlock code={lesson.example} lang={lesson.exampleLang} />
          )}
        </section>
      )}
    </article>
  );
}
