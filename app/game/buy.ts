import type { GameEventInput } from '../core/engine/progress/game-state';
import { useAppStore } from '../core/store';
import { translate } from '../core/text';

type Goods = Extract<GameEventInput, { t: 'purchase' }>['item'];

/** Pays with coins, and says whether that went well. */
export function buy(item: Goods, cost: number): boolean {
  const { dispatch, toast, locale } = useAppStore.getState();
  if (!dispatch({ t: 'purchase', item, cost })) return false;
  toast(translate(locale, 'shop.bought'), 'success');
  return true;
}
