import { RotateCcw } from 'lucide-react';
import { useEffect, useMemo, useRef } from 'react';
import { parseRef } from '../../core/engine/learn/refs';
import { useI18n } from '../../core/text';
import { accentColorVars } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import spoken from '../../ui/spoken.module.css';
import { motionAllowed } from '../../ui/theme-motion';
import { useSessionKeys } from '../../ui/use-session-keys';
import { ExerciseView } from '../exercise/exercise-view';
import { currentStep } from '../session/play-state';
import type { SessionConfig, SessionStep } from '../session/session-config';
import type { useSession } from '../session/use-session';
import { stripInlineMarkup } from '../theory/text-marks';
import { TheoryPage } from '../theory/theory-page';
import { Feedback } from './feedback';
import { SessionHeader } from './session-header';
import styles from './session-page.module.css';

interface SessionPageProps {
  cfg: SessionConfig;
  session: ReturnType<typeof useSession>;
  onQuit: () => void;
}

/** One step of a session: a page of theory or an exercise, its feedback and the button to go on. */
export function SessionPage({ cfg, session, onQuit }: SessionPageProps) {
  const { t } = useI18n();
  const { play, check, next } = session;
  const { index, status, answer } = play;
  const page = useRef<HTMLElement>(null);
  const content = useRef<HTMLElement>(null);
  const button = useRef<HTMLButtonElement>(null);

  const step = currentStep(play);
  const isOpen = step.kind === 'ex' && status === 'idle';
  const goOn = isOpen ? check : next;
  useSessionKeys(goOn, onQuit);

  // The focus goes to each new step, and to the button once the answer is checked.
  useEffect(() => {
    (status === 'idle' ? content : button).current?.focus({ preventScroll: true });
  }, [index, status]);
  useEffect(() => page.current?.scrollTo(0, 0), [index]);
  useEffect(() => {
    if (status !== 'idle') showMarked(page.current!);
  }, [status]);

  // Memoized, because picking an answer doesn't change the header.
  const header = useMemo(
    () => <SessionHeader cfg={cfg} play={play} onQuit={onQuit} />,
    [cfg, index, status],
  );

  return (
    <main ref={page} className={styles.page} style={accentColorVars(cfg.color)}>
      <div className={styles.sheet}>
        <h1 className={spoken.only}>{cfg.title}</h1>
        {header}
        <section
          key={index}
          ref={content}
          className={styles.step}
          tabIndex={-1}
          aria-label={stepName(step) ?? t('ex.listen')}
          data-kind={step.kind}
        >
          {step.kind === 'theory' ? (
            <TheoryPage
              lesson={step.lesson}
              courseId={cfg.course.id}
              glossary={cfg.course.glossary}
            />
          ) : (
            <ExerciseView
              ex={step.ex}
              answer={answer}
              setAnswer={session.setAnswer}
              status={status}
              onMistake={session.missPair}
              missed={play.missedPairs}
              courseId={parseRef(step.ref).course}
            />
          )}
          {step.kind === 'ex' && step.retry && (
            <p className={styles.again} data-hidden={!isOpen || undefined}>
              <RotateCcw size={18} strokeWidth={2.2} aria-hidden="true" />
              {t('lesson.again')}
            </p>
          )}
        </section>
      </div>
      <footer className={styles.footer} data-status={status}>
        <Feedback play={play} heartsAfter={session.heartsAfter} />
        <Button
          ref={button}
          block
          size="lg"
          variant={status === 'idle' ? 'primary' : status === 'correct' ? 'success' : 'danger'}
          quiet={isOpen}
          disabled={isOpen && answer === null}
          onClick={goOn}
        >
          {t(isOpen ? 'lesson.check' : step.kind === 'theory' ? 'lesson.gotIt' : 'lesson.next')}
        </Button>
      </footer>
    </main>
  );
}

/** If the verdict covers the marked answers, scrolls just far enough to show them. */
function showMarked(page: HTMLElement) {
  const boxes = (selector: string) =>
    [...page.querySelectorAll(selector)].map((element) => element.getBoundingClientRect());
  const marked = boxes('section [data-state]:not([data-state="rest"])');
  if (marked.length === 0) return;
  // The signs at the answers' corners stick out a little.
  const margin = 12;
  const tooHigh = Math.min(...marked.map(({ top }) => top)) - margin - boxes('header')[0]!.bottom;
  const tooLow = Math.max(...marked.map(({ bottom }) => bottom)) + margin - boxes('footer')[0]!.top;
  // The median. If the answers are higher than the space for them, the first ones are shown.
  const top = [0, tooHigh, tooLow].sort((a, b) => a - b)[1]!;
  if (top !== 0) page.scrollBy({ top, behavior: motionAllowed() ? 'smooth' : 'instant' });
}

/** The step's name for screen readers. A listening exercise has none: it can only be heard. */
function stepName(step: SessionStep): string | undefined {
  if (step.kind === 'theory') return step.lesson.title;
  return step.ex.type === 'listen' ? undefined : stripInlineMarkup(step.ex.prompt);
}
