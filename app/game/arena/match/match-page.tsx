import { X } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { ArenaMatch } from '../../../core/engine/game/arena-match';
import { useAppStore } from '../../../core/store';
import { useI18n } from '../../../core/text';
import { ExerciseView } from '../../../learn/exercise/exercise-view';
import { stripInlineMarkup } from '../../../learn/theory/text-marks';
import { IconButton } from '../../../ui/button';
import { ConfirmDialog } from '../../../ui/confirm-dialog';
import { navigate } from '../../../ui/router';
import spoken from '../../../ui/spoken.module.css';
import { useLeaveGuard } from '../../../ui/use-leave-guard';
import { useSessionKeys } from '../../../ui/use-session-keys';
import { leaveMatch } from '../arena-side';
import { Lane } from './lane';
import { MatchClock } from './match-clock';
import styles from './match-page.module.css';
import { OpponentDone, OpponentLane } from './opponent';
import { revealAnswer } from './reveal-answer';
import { SendFailed } from './send-failed';
import { type MatchAnswer, type MatchEnd, useMatch } from './use-match';
import { Verdict } from './verdict';

interface MatchPageProps {
  match: ArenaMatch;
  onOver: (end: MatchEnd) => void;
  onLost: () => void;
}

/** A race: one tap answers, and the opponent waits for nobody. */
export function MatchPage({ match, onOver, onLost }: MatchPageProps) {
  const { t } = useI18n<'game'>();
  const { hero, outfit } = useAppStore((state) => state.game);
  const game = useMatch(match, { onOver, onLost });
  const { ex, index, state, answer, result } = game;
  const [startedAt] = useState(() => Date.now());
  // Where leaving leads; set while the dialog asks whether to leave.
  const [quitting, setQuitting] = useState<string>();
  const question = useRef<HTMLElement>(null);
  const { kind, opp, questions, feedbackMs } = match;
  const title = kind === 'duel' ? 'arena.duel.title' : 'arena.tourney.title';

  const askToQuit = (wayOn = '/arena') => setQuitting(wayOn);
  useLeaveGuard(askToQuit);
  useSessionKeys(
    () => {},
    () => askToQuit(),
  );
  useEffect(() => question.current?.focus({ preventScroll: true }), [index]);

  return (
    <main className={styles.page}>
      <h1 className={spoken.only}>{t(title)}</h1>
      <header>
        <div className={styles.lanes}>
          <IconButton label={t('arena.play.quit')} onClick={() => askToQuit()}>
            <X size={28} strokeWidth={2.4} />
          </IconButton>
          <Lane
            {...{ hero, outfit }}
            name={t('arena.play.you')}
            score={game.score}
            answered={result ? index + 1 : index}
            total={questions.length}
            color="course"
          />
          {opp && <OpponentLane {...{ opp, feedbackMs, startedAt }} />}
        </div>
        <MatchClock
          key={index}
          match={match}
          index={index}
          shownAt={game.shownAt}
          isRunning={state === 'open'}
        />
      </header>
      <div key={index} className={styles.scroll}>
        <section
          ref={question}
          className={styles.question}
          tabIndex={-1}
          aria-label={stripInlineMarkup(ex.prompt)}
        >
          <ExerciseView
            ex={result ? revealAnswer(ex, result.correct) : ex}
            answer={answer}
            setAnswer={(value) => game.choose(value as MatchAnswer)}
            status={result ? (result.ok ? 'correct' : 'wrong') : 'idle'}
            courseId={match.course}
            shuffled={!match.demo}
            quick
          />
        </section>
      </div>
      <footer className={styles.footer}>
        <p className={styles.note}>
          {state === 'sending' && t('arena.play.checking')}
          {state === 'open' && opp && <OpponentDone {...{ opp, feedbackMs, startedAt }} />}
        </p>
        {/* Rendered even while empty: screen readers announce only changes inside it. */}
        <div role="status">{result && <Verdict result={result} isTimeout={answer === null} />}</div>
        {state === 'failed' && <SendFailed onRetry={game.retry} />}
      </footer>
      <ConfirmDialog
        open={quitting !== undefined}
        title={t(kind === 'duel' ? 'arena.play.quitDuelTitle' : 'arena.play.quitTourneyTitle')}
        text={t(kind === 'duel' ? 'arena.play.quitDuelText' : 'arena.play.quitTourneyText')}
        confirm={t('arena.play.quit')}
        cancel={t('arena.play.stay')}
        danger
        onConfirm={() => {
          leaveMatch(match);
          navigate(quitting!, { replace: true });
        }}
        onCancel={() => setQuitting(undefined)}
      />
    </main>
  );
}
