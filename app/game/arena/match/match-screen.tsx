import { useEffect, useLayoutEffect, useState } from 'react';
import { catalogEntry } from '../../../core/catalog/catalog';
import type { ArenaMatch } from '../../../core/engine/game/arena-match';
import type { ArenaKind } from '../../../core/engine/game/arena-record';
import type { ErrorCode } from '../../../core/engine/refusals';
import { useAppStore } from '../../../core/store';
import { useI18n } from '../../../core/text';
import { accentColorVars } from '../../../ui/art/icons';
import { navigate } from '../../../ui/router';
import { sfx } from '../../../ui/sounds';
import { Spinner } from '../../../ui/spinner';
import { startMatch } from '../arena-side';
import { MatchPage } from './match-page';
import { MatchResult } from './match-result';
import styles from './match-screen.module.css';
import type { MatchEnd } from './use-match';

interface MatchScreenProps {
  kind: ArenaKind;
  courseId: string;
}

const leave = () => navigate('/arena', { replace: true });

/** One match after the other, for as long as somebody wants a rematch. */
export default function MatchScreen({ kind, courseId }: MatchScreenProps) {
  const [round, setRound] = useState(0);
  const color = catalogEntry(courseId)?.color;
  useLayoutEffect(() => {
    if (!color) leave();
  }, [color]);
  if (!color) return null;
  return (
    <div style={accentColorVars(color)}>
      <Round key={round} {...{ kind, courseId }} onAgain={() => setRound(round + 1)} />
    </div>
  );
}

function Round({ kind, courseId, onAgain }: MatchScreenProps & { onAgain: () => void }) {
  const { t } = useI18n<'game'>();
  const toast = useAppStore((state) => state.toast);
  const [match, setMatch] = useState<ArenaMatch>();
  const [end, setEnd] = useState<MatchEnd>();

  useEffect(() => {
    let isGone = false;
    const refuse = (error: { code?: ErrorCode }) => {
      if (isGone) return;
      if (error.code === 'alreadyPlayed') toast(t('arena.tourney.done'));
      else if (error.code === 'notFound') toast(t('arena.duel.need'));
      else toast(t(error.code === 'network' ? 'arena.online' : 'errors.generic'), 'error');
      leave();
    };
    startMatch(kind, courseId).then((started) => isGone || setMatch(started), refuse);
    return () => {
      isGone = true;
    };
  }, []);

  const finish = (result: MatchEnd) => {
    const sounds = { win: sfx.levelUp, loss: sfx.fail, draw: sfx.complete };
    sounds[result.outcome.result ?? 'draw']();
    setEnd(result);
  };
  const lose = () => {
    toast(t('errors.generic'), 'error');
    leave();
  };

  if (end) return <MatchResult end={end} opp={match?.opp} onAgain={onAgain} />;
  if (match) return <MatchPage match={match} onOver={finish} onLost={lose} />;
  return (
    <main className={styles.loading}>
      <Spinner size={36} />
      <p>{t('arena.play.start')}…</p>
    </main>
  );
}
