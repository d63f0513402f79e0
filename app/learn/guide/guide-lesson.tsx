import { Play } from 'lucide-react';
import type { Lesson } from '../../content/dsl';
import { pickTheory } from '../../content/explain';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { CodeBlock } from '../theory/code-block';
import { type linkTerms, TheoryParagraph } from '../theory/theory-paragraph';
import styles from './guide-lesson.module.css';

interface GuideLessonProps {
  lesson: Lesson;
  courseId: string;
  /** Counted from 0 over the whole course. */
  n: number;
  /** The paragraphs of the whole page. */
  linked: ReturnType<typeof linkTerms>;
}

export function GuideLesson({ lesson, courseId, n, linked }: GuideLessonProps) {
  const { t } = useI18n();
  const group = useAppStore((state) => state.profile?.ageGroup);
  const { main, more } = pickTheory(lesson, group);
  const paragraphs = (texts: string[]) =>
    texts.map((text) => <TheoryParagraph key={text} pieces={linked.get(text)} />);
  return (
    <article className={styles.lesson}>
      <header>
        <div>
          <p>{t('learn.lesson', { n: n + 1 })}</p>
          <h2 id={`lesson-${n}`}>{lesson.title}</h2>
        </div>
        <Button
          variant="secondary"
          size="sm"
          icon={<Play size={16} fill="currentColor" aria-hidden="true" />}
          aria-describedby={`lesson-${n}`}
          onClick={() => navigate(`/lesson/${courseId}/${n}`)}
        >
          {t('learn.start')}
        </Button>
      </header>
      {paragraphs(main)}
      {more.length > 0 && (
        <section>
          <h3>{t('lesson.deeper')}</h3>
          {paragraphs(more)}
        </section>
      )}
      {lesson.example && <CodeBlock code={lesson.example} lang={lesson.exampleLang} />}
    </article>
  );
}
