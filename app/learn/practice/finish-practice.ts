import type { LessonEvent } from '../../core/engine/progress/game-state';
import { type Reward, sessionReward } from '../../core/engine/progress/reward';
import { useAppStore } from '../../core/store';

type Played = Pick<LessonEvent, 'course' | 'correct' | 'total' | 'sec'> & {
  kind: 'blitz' | 'cards';
};

/** Adds a finished game or deck of cards to the learner's progress. Call it only once for each. */
export function finishPractice(played: Played): Reward {
  const score = { ...played, mistakes: played.total - played.correct, combo: 0 };
  const reward = sessionReward(score);
  useAppStore.getState().dispatch({ t: 'lesson', ...score, ...reward });
  return reward;
}
