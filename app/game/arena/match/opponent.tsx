import { Bot } from 'lucide-react';
import { useEffect, useState } from 'react';
import { totalPoints } from '../../../core/engine/game/arena';
import type { ArenaMatch, ArenaOpponent } from '../../../core/engine/game/arena-match';
import { useI18n } from '../../../core/text';
import { BotBadge } from '../../bot-badge';
import { Lane } from './lane';

interface OpponentProps {
  opp: ArenaOpponent;
  feedbackMs: ArenaMatch['feedbackMs'];
  startedAt: number;
}

/** The opponent's answers so far. Known from the start, they appear one by one, with pauses. */
function useOpponentAnswers({ opp, feedbackMs, startedAt }: OpponentProps) {
  const [, setDrawings] = useState(0);
  let end = startedAt - feedbackMs;
  const ends = opp.run.map(({ ms }) => {
    end += feedbackMs + ms;
    return end;
  });
  const count = ends.filter((time) => time <= Date.now()).length;
  const next = ends[count];
  useEffect(() => {
    if (next === undefined) return undefined;
    const timer = setTimeout(() => setDrawings((n) => n + 1), next - Date.now());
    return () => clearTimeout(timer);
  });
  return opp.run.slice(0, count);
}

export function OpponentLane(props: OpponentProps) {
  const { t } = useI18n<'game'>();
  const { name, hero, outfit, run } = props.opp;
  const answers = useOpponentAnswers(props);
  const last = answers.at(-1);
  return (
    <Lane
      {...{ name, hero, outfit }}
      mood={last ? (last.ok ? 'happy' : 'sad') : 'idle'}
      moodText={last && t(last.ok ? 'arena.play.oppRight' : 'arena.play.oppWrong', { name })}
      badge={<BotBadge />}
      score={totalPoints(answers)}
      answered={answers.length}
      total={run.length}
      color="gold"
    />
  );
}

export function OpponentDone(props: OpponentProps) {
  const { t } = useI18n<'game'>();
  const answers = useOpponentAnswers(props);
  if (answers.length === 0 || answers.length < props.opp.run.length) return null;
  return (
    <>
      <Bot size={18} aria-hidden="true" />
      {t('arena.play.oppDone')}
    </>
  );
}
