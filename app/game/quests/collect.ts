import type { GameEventInput } from '../../core/engine/progress/game-state';
import { useAppStore } from '../../core/store';
import { translate } from '../../core/text';
import { sfx } from '../../ui/sounds';

type Reward = Extract<GameEventInput, { coins: number }>;

/** Takes the coins of a quest or a chest, and says whether there were any to take. */
export function collect(reward: Reward, at?: number): boolean {
  const { dispatch, toast, locale } = useAppStore.getState();
  if (!dispatch(reward, at)) return false;
  sfx.coin();
  toast(translate(locale, 'quests.chestReward', { n: reward.coins }), 'xp');
  return true;
}
