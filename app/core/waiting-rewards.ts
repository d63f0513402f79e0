import { useMemo } from 'react';
import { weekSummary } from './engine/progress/quests';
import { useGameSummary } from './selectors';
import { useAppStore } from './store';

/** Whether a quest, the day's chest or one of the week waits to be collected. */
export function useRewardWaits(): boolean {
  const game = useAppStore((state) => state.game);
  const { today, quests, chestReady } = useGameSummary();
  return useMemo(
    () =>
      chestReady ||
      quests.some((quest) => quest.done && !quest.claimed) ||
      weekSummary(game, today).chests.some((chest) => chest.ready),
    [game, today, quests, chestReady],
  );
}
