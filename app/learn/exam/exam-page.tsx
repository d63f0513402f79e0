import { ChevronLeft, X } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { Exercise } from '../../content/dsl';
import type { ExamResult } from '../../core/engine/calls';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import { toastError } from '../../ui/form/form-errors';
import { sfx } from '../../ui/sounds';
import { useLeaveGuard } from '../../ui/use-leave-guard';
import { useSessionKeys } from '../../ui/use-session-keys';
import { ExerciseView } from '../exercise/exercise-view';
import type { AnswerValue } from '../exercise/widget';
import { QuitDialog } from '../player/quit-dialog';
import header from '../player/session-header.module.css';
import session from '../player/session-page.module.css';
import { stripInlineMarkup } from '../theory/text-marks';
import styles from './exam-page.module.css';
import { QuestionTiles } from './question-tiles';
import { type Exam, type ExamAnswers, handInExam, keepExam } from './take-exam';

interface ExamPageProps {
  exam: Exam;
  exit: string;
  onResult: (result: ExamResult) => void;
}

/** The questions one by one, forwards and backwards. Right answers aren't revealed. */
export function ExamPage({ exam, exit, onResult }: ExamPageProps) {
  const { t } = useI18n();
  const { questions } = exam.paper;
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      questions.findLastIndex(({ ref }) => exam.given?.[ref] != null),
    ),
  );
  const [reached, setReached] = useState(index);
  const [answers, setAnswers] = useState<ExamAnswers>(exam.given ?? {});
  // Where to go if the learner confirms that they want to leave; set while the dialog is open.
  const [quitting, setQuitting] = useState<string>();
  const latest = useRef(answers);
  latest.current = answers;
  // At once, not at unmount: on the way to the sign-in screen the page may reload for an update,
  // which keepExam() prevents.
  useEffect(
    () =>
      useAppStore.subscribe(({ session }, before) => {
        if (before.session && !session)
          keepExam(before.session.userId, { ...exam, given: latest.current });
      }),
    [],
  );
  const { busy, run } = useOneRequest();
  const page = useRef<HTMLElement>(null);
  const content = useRef<HTMLElement>(null);
  const button = useRef<HTMLButtonElement>(null);

  const total = questions.length;
  const isLast = index === total - 1;
  const { ref, ex } = questions[index]!;
  const answered = questions.map((question) => (answers[question.ref] ?? null) !== null);
  const count = answered.filter(Boolean).length;

  const show = (next: number) => {
    setIndex(next);
    setReached(Math.max(reached, next));
  };
  // At the last question Enter doesn't hand the exam in, because that can't be undone.
  const goOn = () => (isLast ? content.current?.focus() : show(index + 1));
  const finish = () =>
    run(
      () => handInExam(exam, answers),
      (result) => {
        if (result.passed) sfx.levelUp();
        else sfx.fail();
        onResult(result);
      },
      (error) => {
        toastError(t, error);
        // The button lost the focus while it was busy and therefore disabled.
        button.current?.focus();
      },
    );
  // Answers can't be changed while they are being sent.
  const setAnswer = (answer: AnswerValue | null) =>
    busy || setAnswers((given) => ({ ...given, [ref]: answer }));
  const askToQuit = (wayOn = exit) => setQuitting(wayOn);
  useSessionKeys(goOn, askToQuit);
  useLeaveGuard(askToQuit);

  useEffect(() => {
    content.current?.focus({ preventScroll: true });
    page.current?.scrollTo(0, 0);
  }, [index]);

  return (
    <main ref={page} className={styles.page}>
      <header className={header.header}>
        <IconButton label={t('lesson.quit')} onClick={() => askToQuit()}>
          <X size={28} strokeWidth={2.4} />
        </IconButton>
        <QuestionTiles answered={answered} index={index} reached={reached} />
        <span className={header.count}>
          {index + 1}/{total}
        </span>
      </header>
      <section
        key={index}
        ref={content}
        className={`${session.step} ${styles.question}`}
        data-kind="ex"
        tabIndex={-1}
        aria-label={ex.type === 'listen' ? t('ex.listen') : stripInlineMarkup(ex.prompt)}
      >
        <h1>{t('exam.question', { n: index + 1, total })}</h1>
        <ExerciseView
          // The right answer is missing here: widgets need it only once an answer is checked.
          ex={ex as Exercise}
          answer={answers[ref] ?? null}
          setAnswer={setAnswer}
          status="idle"
          courseId={exam.course}
          shuffled
        />
      </section>
      <footer className={styles.footer}>
        <div className={styles.ways}>
          <p role="status">{t('exam.answered', { n: count, total })}</p>
          <Button
            variant="secondary"
            size="lg"
            aria-label={t('common.back')}
            disabled={index === 0 || busy}
            data-fast
            onClick={() => show(index - 1)}
          >
            <ChevronLeft size={22} strokeWidth={2.4} aria-hidden="true" />
          </Button>
          {isLast ? (
            <Button
              key="finish"
              ref={button}
              block
              size="lg"
              variant="success"
              loading={busy}
              onClick={finish}
            >
              {t(busy ? 'exam.submitting' : 'exam.finish')}
            </Button>
          ) : (
            // Fast presses may pass questions that were shown before, but not new ones.
            <Button
              key="next"
              block
              size="lg"
              data-fast={index < reached || undefined}
              onClick={goOn}
            >
              {t('common.next')}
            </Button>
          )}
        </div>
      </footer>
      {quitting && <QuitDialog to={quitting} onStay={() => setQuitting(undefined)} />}
    </main>
  );
}
