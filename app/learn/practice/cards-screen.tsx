import { useState } from 'react';
import type { GlossaryTerm } from '../../content/dsl';
import { courseColor } from '../../core/course-content';
import type { Reward } from '../../core/engine/progress/reward';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { LoadError } from '../../ui/load-error';
import { sfx } from '../../ui/sounds';
import { shuffleRandomly } from '../exercise/shuffle';
import { SessionLoading, SessionNotice } from '../player/session-views';
import { CardDeck } from './card-deck';
import { CardsDone } from './cards-done';
import { finishPractice } from './finish-practice';
import { leavePractice } from './leave-practice';

const deckSize = 12;

interface DrawnDeck {
  courseId: string;
  cards: GlossaryTerm[];
}

async function drawDeck(): Promise<DrawnDeck> {
  const { profile, loadCourse } = useAppStore.getState();
  const courseId = profile?.course ?? 'python';
  const { glossary = [] } = await loadCourse(courseId);
  return { courseId, cards: shuffleRandomly(glossary).slice(0, deckSize) };
}

/** Flash cards with terms of the course. Each card comes back until the learner knows it. */
export default function CardsScreen() {
  const { t } = useI18n();
  const { data: deck, error, waiting, retry } = useFetched('cards', drawDeck);
  const [reward, setReward] = useState<Reward>();

  if (error) return <LoadError cause="network" busy={waiting} onRetry={retry} />;
  if (!deck) return <SessionLoading />;
  const { courseId, cards } = deck;
  if (cards.length === 0) {
    return (
      <SessionNotice>
        <EmptyState
          page
          title={t('glossary.empty')}
          action={
            <Button block onClick={leavePractice}>
              {t('common.back')}
            </Button>
          }
        />
      </SessionNotice>
    );
  }
  const color = courseColor(courseId);
  if (reward) return <CardsDone color={color} xp={reward.xp} />;
  const finish = () => {
    const total = cards.length;
    // Cards have neither a timer nor mistakes: a finished deck counts as 100% right in a minute.
    setReward(finishPractice({ kind: 'cards', course: courseId, correct: total, total, sec: 60 }));
    sfx.complete();
  };
  return <CardDeck color={color} cards={cards} onDone={finish} />;
}
