import type { GameEventInput } from '../../core/engine/progress/game-state';
import { useAppStore } from '../../core/store';
import { countText } from '../../ui/format';
import { sfx } from '../../ui/sounds';
import { focusRow } from '../focus-row';

type Reward = Extract<GameEventInput, { coins: number }>;

/** Takes the coins that the button offers, and says whether there were any to take. */
export function collect(button: Element, reward: Reward, at?: number): boolean {
  const { dispatch, toast, locale } = useAppStore.getState();
  if (!dispatch(reward, at)) return false;
  focusRow(button);
  sfx.coin();
  toast(`+${countText(locale, reward.coins, 'coin')}`, 'xp');
  return true;
}
