import '../../ui/tokens.css';
import '../../ui/base.css';
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { AgeGroup, Exercise, ExerciseType } from '../../content/dsl';
import type { Profile, UiLocale } from '../../core/engine/account/profile';
import { answerText, checkAnswer } from '../../core/engine/learn/answers';
import { courseExercises } from '../../core/engine/learn/course-tools';
import { useAppStore } from '../../core/store';
import { loadTextGroups, useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { loadFonts } from '../../ui/fonts';
import { ToastStack } from '../../ui/toast-stack';
import { useSessionKeys } from '../../ui/use-session-keys';
import styles from './exercise-page.module.css';
import { ExerciseView } from './exercise-view';
import type { AnswerValue, ExerciseStatus } from './widget';

// Shows the exercises of a course one by one, for work on their widgets: /exercises.html while
// `npm run dev` runs. The address says which exercises to show, and how:
// ?course=english-a2&type=match&n=3&lang=uz&theme=light&scale=1.25&kids=1&motion=reduced

const wanted = new URLSearchParams(location.search);
const courseId = wanted.get('course') ?? 'python';
const locale = (wanted.get('lang') ?? 'ru') as UiLocale;
const kids = wanted.get('kids') === '1';

function ExercisePage({ exercises }: { exercises: Exercise[] }) {
  const { t } = useI18n();
  const [n, setN] = useState(Number(wanted.get('n') ?? 0));
  const [answer, setAnswer] = useState<AnswerValue | null>(null);
  const [status, setStatus] = useState<ExerciseStatus>('idle');
  const [missed, setMissed] = useState<number[]>([]);
  const ex = exercises[n % exercises.length]!;

  const check = () => {
    if (answer === null || status !== 'idle') return;
    setStatus(checkAnswer(ex, answer) && missed.length === 0 ? 'correct' : 'wrong');
  };
  const next = () => {
    setN(n + 1);
    setAnswer(null);
    setStatus('idle');
    setMissed([]);
  };

  useSessionKeys(status === 'idle' ? check : next, () => {});

  return (
    <main className={styles.page}>
      <p className={styles.place}>
        {courseId}, {ex.type}, {(n % exercises.length) + 1} / {exercises.length}
      </p>
      <ExerciseView
        key={n}
        ex={ex}
        answer={answer}
        setAnswer={setAnswer}
        status={status}
        onMistake={(pair) => setMissed((pairs) => [...new Set([...pairs, pair])])}
        missed={missed}
        courseId={courseId}
      />
      <footer className={styles.footer} data-status={status}>
        {status !== 'idle' && (
          <p role="status">
            {t(status === 'correct' ? 'lesson.correct' : 'lesson.wrong')} {answerText(ex)}
          </p>
        )}
        {status === 'idle' ? (
          <Button block size="lg" disabled={answer === null} onClick={check}>
            {t('lesson.check')}
          </Button>
        ) : (
          <Button
            block
            size="lg"
            variant={status === 'correct' ? 'success' : 'danger'}
            onClick={next}
          >
            {t('lesson.next')}
          </Button>
        )}
      </footer>
      <ToastStack />
    </main>
  );
}

const store = useAppStore.getState();
store.setSettings({
  theme: wanted.get('theme') === 'light' ? 'light' : 'dark',
  motion: wanted.get('motion') === 'reduced' ? 'reduced' : 'full',
  textScale: wanted.get('scale') === '1.25' ? 1.25 : 1,
});
const ageGroup: AgeGroup = kids ? 'kids' : 'teens';
useAppStore.setState({ locale, profile: { ageGroup } as Profile });
document.documentElement.lang = locale;
document.documentElement.dataset.kids = kids ? '1' : '0';
await loadTextGroups(locale, 'start', 'learner');
const course = await store.loadCourse(courseId);
const type = wanted.get('type') as ExerciseType | null;
const exercises = courseExercises(course)
  .map(({ ex }) => ex)
  .filter((ex) => !type || ex.type === type);
createRoot(document.getElementById('root')!).render(<ExercisePage exercises={exercises} />);
loadFonts();
